namespace Arena.Common.Metagame.Entities;

public interface IChestModel
{
    /// <summary>Takes the chest and draws what is in it. Nothing is granted yet.</summary>
    ChestDropResult Open(Inventory inventory, ChestId chestId);

    bool CanOpen(Inventory inventory, ChestId chestId);
}
