using Arena.Engine.Scenes;
using Xunit;

namespace Arena.Engine.Tests.Scenes;

public class HookOrderTests
{
    private readonly TestWorld _test = new();
    private readonly List<string> _heard = [];

    [Fact]
    public void Hooks_follow_activity()
    {
        var parent = new SceneObject(_test.World, "parent");
        var child = new SceneObject(parent, "child");
        child.Add<Teller>(teller => teller.Heard = _heard);
        _test.Step();
        Assert.Empty(_heard);

        parent.SetActive(true);
        Assert.Equal(["created", "enabled"], _heard);
        _test.Step();
        Assert.Equal(["created", "enabled", "start", "update", "late"], _heard);

        _heard.Clear();
        parent.SetActive(false);
        parent.SetActive(true);
        parent.Destroy();
        Assert.Equal(["disabled", "enabled"], _heard);
        Assert.True(child.IsAlive());
        _test.Step();
        Assert.Equal(["disabled", "enabled", "update", "late", "disabled", "destroyed"], _heard);
        Assert.False(child.IsAlive());
        Assert.Empty(_test.Log.Errors);
    }

    [Fact]
    public void A_child_moved_away_survives_its_destroyed_parent()
    {
        var parent = new SceneObject(_test.World, "parent");
        var child = new SceneObject(parent, "child");
        parent.SetActive(true);
        parent.Destroy();
        child.SetParent(null);
        _test.Step();
        Assert.True(child.IsAlive());
        Assert.True(child.IsActive);
    }

    private sealed class Teller : Component, IUpdate, ILateUpdate
    {
        public List<string> Heard { get; set; } = [];
        protected override void OnCreated() => Heard.Add("created");
        protected override void OnEnabled() => Heard.Add("enabled");
        protected override void OnStart() => Heard.Add("start");
        public void Update(float deltaTime) => Heard.Add("update");
        public void LateUpdate(float deltaTime) => Heard.Add("late");
        protected override void OnDisabled() => Heard.Add("disabled");
        protected override void OnDestroyed() => Heard.Add("destroyed");
    }
}
