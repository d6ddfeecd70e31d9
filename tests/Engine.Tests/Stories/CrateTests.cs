namespace Arena.Engine.Tests.Stories;

/// <summary>A crate that falls apart.</summary>
public class CrateTests
{
    private static readonly Template Board = new("board", _ => { });

    [Fact]
    public void Three_blows_leave_boards_where_a_crate_was()
    {
        var test = new TestWorld();
        var crate = test.Object("crate", new Crate());
        crate.Transform.Position = new(3, 0, 1);

        for (var blow = 0; blow < 3; blow++) crate.Require<Crate>().Hit();
        test.Step();

        Assert.False(crate.IsAlive());
        Assert.Equal(new(3, 1, 1), test.World.Objects.FindNamed("board")!.Transform.Position);
    }

    private sealed class Crate : Component
    {
        private int _strength = 3;

        public void Hit()
        {
            if (--_strength > 0) return;
            for (var i = 1; i <= 4; i++) Board.Spawn(World, Transform.Position + Vector3.UnitY * i);
            Object.Destroy();
        }
    }
}
