namespace Arena.Content.Interface.Windows;

/// <summary>Numbers that fly off fighters. Their colour comes with the blow.</summary>
public static class CombatMessages
{
    public static readonly Template Popup = new("CombatMessages", popup =>
        popup.Put(Place.Fill()).Add(new CombatMessagesView { LabelsParent = popup.Transform }));

    public static readonly Template Message = new("CombatMessage", message =>
    {
        var label = message.Put(Place.Center(300, 90)).AddWord("label", Place.Fill(), "", 66, Color.White, Letters.Struck);
        message.Add(new CombatMessageView { Label = label, MoveSpeed = float.PositiveInfinity });
    });
}
