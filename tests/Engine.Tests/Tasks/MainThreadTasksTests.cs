using Arena.Engine.Composition;
using Arena.Engine.Tasks;

namespace Arena.Engine.Tests.Tasks;

public class MainThreadTasksTests
{
    private readonly TestWorld _test = new();
    private readonly List<string> _heard = [];

    [Fact]
    public void What_another_thread_completes_goes_on_in_the_frame_loop()
    {
        var answer = MainThreadTasks.NewCompletion<int>();
        _test.World.Tasks.Run("server", async () =>
        {
            var value = await answer.Task;
            _heard.Add($"{value} on {Environment.CurrentManagedThreadId}");
        });
        var thread = new Thread(() => answer.SetResult(7));
        thread.Start();
        thread.Join();
        Assert.Empty(_heard);
        _test.Step();
        Assert.Equal([$"7 on {Environment.CurrentManagedThreadId}"], _heard);
    }

    [Fact]
    public void Completing_a_task_never_runs_who_awaits_it_inside_the_call()
    {
        var popup = MainThreadTasks.NewCompletion();
        var closer = new ScriptedComponent
        {
            Updated = () =>
            {
                popup.TrySetResult();
                _heard.Add("closed");
            }
        };
        _test.World.Tasks.Run("login", async () =>
        {
            await popup.Task;
            _heard.Add("next popup");
        });
        _test.Object("closer", closer);
        _test.Step();
        Assert.Equal(["closed", "next popup"], _heard);
    }

    [Fact]
    public void Frames_are_counted_from_wherever_a_task_waits()
    {
        _test.World.Tasks.Run("counter", async () =>
        {
            for (var i = 0; i < 3; i++)
            {
                await _test.World.Tasks.NextFrame();
                _heard.Add($"frame {_test.World.Clock.Frame}");
                await _test.World.Tasks.EndOfFrame();
                _heard.Add($"end {_test.World.Clock.Frame}");
            }
        });
        _test.Step(3);
        Assert.Equal(["frame 1", "end 1", "frame 2", "end 2", "frame 3", "end 3"], _heard);
    }

    [Fact]
    public void Services_may_await_from_their_initialisation_on()
    {
        var container = new Container();
        container.Instance(_test.World);
        container.Instance(_heard);
        container.Single<Service>().AsInterfaces();
        _test.World.Loop.Run(container);
        _test.Step(2);
        Assert.Equal([$"ready on {Environment.CurrentManagedThreadId}"], _heard);
    }

    [Fact]
    public void An_error_is_logged_with_its_owner_and_being_cancelled_is_none()
    {
        _test.World.Tasks.Run("shop", async () =>
        {
            await _test.World.Tasks.NextFrame();
            throw new InvalidOperationException("closed");
        });
        _test.World.Tasks.Run("follow", () => Task.FromCanceled(new(canceled: true)));
        _test.Step();
        Assert.StartsWith("shop: closed", Assert.Single(_test.Log.Errors));
    }

    private sealed class Service(World world, List<string> heard) : IInitializable
    {
        public async void Initialize()
        {
            await world.Tasks.NextFrame();
            heard.Add($"ready on {Environment.CurrentManagedThreadId}");
        }
    }
}
