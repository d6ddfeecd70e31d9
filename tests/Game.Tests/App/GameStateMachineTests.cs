/*
 * Drives a GameStateMachine through small nested states and checks the order in which it leaves,
 * makes and enters them. The constructor ties container, factory and machine together; the states
 * then receive the machine and the shared list _told from that container and write their steps
 * into it. The first test compares the joined list with a literal string, so the wording of the
 * entries matters.
 */
using Arena.Game.App;
using Arena.Game.Foundation.Routines;

namespace Arena.Game.Tests.App;

public class GameStateMachineTests
{
    private readonly GameStateMachine _machine;
    private readonly List<string> _told = [];
    private readonly World _world = new TestArena().World;

    public GameStateMachineTests()
    {
        var container = new Container();
        container.Instance(_told);
        // A getter rather than an instance, because _machine is still null here: the next line
        // builds it from a factory that needs this container. The lambda reads the field when a
        // state is made.
        container.Getter(_ => _machine!);
        _machine = new(new GameStatesFactory(container), new CoroutineRunnerRoot(_world), null!, _world);
    }

    /// <summary>The old state is left before the next one is even made, and a state may lead on at once.</summary>
    [Fact]
    public void States_follow_each_other_and_each_entry_has_an_object_of_its_own()
    {
        _machine.Enter<Door>();
        var first = _machine.ActiveState;
        _machine.Enter<Room, string>("kitchen");
        _machine.Enter<Door>();
        Assert.NotSame(first, _machine.ActiveState);
        Assert.Equal("make door, enter door, leave door, make room, enter kitchen, leave room, make door, enter door",
            string.Join(", ", _told));

        _told.Clear();
        _machine.Enter<Corridor>();
        Assert.IsType<Door>(_machine.ActiveState);
        // Corridor.Enter asks for Door before it returns, so the corridor is left in the middle of
        // its own entry.
        Assert.Equal("leave door, leave corridor, make door, enter door", string.Join(", ", _told));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_state_that_fails_as_it_is_entered_ends_the_program_unless_it_has_led_on(bool leadsOn)
    {
        // Pit throws in both cases. With true, Door has already taken over and the loop goes on;
        // with false nothing has replaced Pit and the loop is aborted.
        Assert.Throws<IOException>(() => _machine.Enter<Pit, bool>(leadsOn));
        Assert.Equal(!leadsOn, _world.Loop.IsAborted);
    }

    private abstract class Place(GameStateMachine machine, List<string> told, string name) : AbstractGameState(machine)
    {
        protected List<string> Told => told;
        public override void Exit() => told.Add("leave " + name);
    }

    private sealed class Door : Place, IState
    {
        public Door(GameStateMachine machine, List<string> told) : base(machine, told, "door") => told.Add("make door");

        public void Enter() => Told.Add("enter door");
    }

    private sealed class Room : Place, IPayloadState<string>
    {
        public Room(GameStateMachine machine, List<string> told) : base(machine, told, "room") => told.Add("make room");

        public void Enter(string payload) => Told.Add("enter " + payload);
    }

    private sealed class Corridor(GameStateMachine machine, List<string> told) : Place(machine, told, "corridor"), IState
    {
        public void Enter() => StateMachine.Enter<Door>();
    }

    private sealed class Pit(GameStateMachine machine, List<string> told) : Place(machine, told, "pit"), IPayloadState<bool>
    {
        public void Enter(bool leadsOn)
        {
            if (leadsOn) StateMachine.Enter<Door>();
            throw new IOException();
        }
    }
}
