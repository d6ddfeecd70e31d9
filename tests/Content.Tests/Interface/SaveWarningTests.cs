using Arena.Content.Tests.Services;

namespace Arena.Content.Tests.Interface;

public sealed class SaveWarningTests
{
    [Fact]
    public void The_player_is_told_while_nothing_can_be_saved()
    {
        var disk = new FullDisk();
        var stage = new ServiceStage(disk);
        Assert.False(IsShown());

        disk.IsFull = true;
        stage.Step(0.1f);
        Assert.True(IsShown());

        disk.IsFull = false;
        stage.Step(0.1f);
        Assert.False(IsShown());

        bool IsShown() => stage.World.Interface.Canvases[0].Object.FindChild("Popups/SaveWarningPopup") is { IsActive: true };
    }

    private sealed class FullDisk : MemoryStore
    {
        public bool IsFull { get; set; }
        public override bool IsFailing => IsFull;
    }
}
