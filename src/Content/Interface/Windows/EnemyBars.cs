namespace Arena.Content.Interface.Windows;

/// <summary>A bar over every enemy's head, with a warning when he is about to strike.</summary>
public static class EnemyBars
{
    public static readonly Template Popup = new("EnemiesHealthPopup", popup =>
        popup.Put(Place.Fill()).Add(new EnemiesHealthPopupView { ParentTransform = popup.Transform }));

    public static readonly Template Bar = new("EnemyHealth", enemy =>
    {
        var root = enemy.Put(Place.Center(90, 10.5f)).Put("viewRoot", Place.Fill());
        var bar = root.Put("healthView", Place.Fill()).AsBar(Inks.Coral, Tone.Red.Second, 3.9f, hasShadow: false);
        var warning = root.AddImage("attackIcon", Place.Right(-52, 48, 48), Marks.Alarm).Object;
        var health = bar.AsHealthBar();
        root.Add(new EmptyBarFade(health, root.Add<CanvasGroup>()));
        enemy.Add(new EnemyHealthView
        {
            ViewRoot = root,
            HealthView = health,
            AttackIcon = warning,
            HeadOffset = new(0, 0.42f, 0),
            MoveSpeed = float.PositiveInfinity, // or it would hang in the air after each turn of the view
        });
        AppearAfterOwner(enemy);
    });

    /// <summary>A newcomer can't be seen yet when his bar is made. A bar that comes back into the picture doesn't wait again.</summary>
    private static void AppearAfterOwner(SceneObject bar)
    {
        var group = bar.Add<CanvasGroup>();
        group.Alpha = 0;
        bar.World.Tweens.Play(bar, duration: 0.15f, share => group.Alpha = share).Delay(0.5f);
    }
}
