using Arena.Engine.Signals;

namespace Arena.Engine.Tests.Signals;

public class SignalBusTests
{
    private readonly MemoryLogger _log = new();
    private readonly SignalBus _bus;
    private readonly List<string> _heard = [];

    public SignalBusTests()
    {
        _bus = new(_log);
        _bus.Declare<Won>();
    }

    [Fact]
    public void Only_declared_signals_pass_and_nobody_has_to_listen()
    {
        _bus.Fire(new Won(1));
        _bus.Unsubscribe<Won>(Hear);
        Assert.Throws<InvalidOperationException>(() => _bus.Fire("undeclared"));
        Assert.Throws<InvalidOperationException>(() => _bus.Subscribe<string>(_ => { }));
    }

    [Fact]
    public void A_whole_change_of_listeners_during_a_delivery_is_safe()
    {
        _bus.Subscribe<Won>(SwitchToBattle);
        _bus.Subscribe<Won>(Hear);
        _bus.Subscribe<Won>(HearNothing);

        _bus.Fire(new Won(1));
        Assert.Equal(["switch 1"], _heard);
        _bus.Fire(new Won(2));
        Assert.Equal(["switch 1", "battle 2", "nothing"], _heard);

        void SwitchToBattle(Won signal)
        {
            _heard.Add($"switch {signal.Level}");
            _bus.Unsubscribe<Won>(SwitchToBattle);
            _bus.Unsubscribe<Won>(Hear);
            _bus.Unsubscribe<Won>(HearNothing);
            _bus.Subscribe<Won>(won => _heard.Add($"battle {won.Level}"));
            _bus.Subscribe<Won>(HearNothing);
        }
    }

    [Fact]
    public void An_error_is_logged_with_its_owner_and_the_others_still_hear()
    {
        _bus.Subscribe<Won>(() => throw new InvalidOperationException("deaf"));
        _bus.Subscribe<Won>(Hear);
        _bus.Fire(new Won(1));
        Assert.Equal(["heard 1"], _heard);
        Assert.StartsWith("SignalBusTests, hearing Won: deaf", Assert.Single(_log.Errors));
    }

    private void Hear(Won signal) => _heard.Add($"heard {signal.Level}");
    private void HearNothing() => _heard.Add("nothing");

    private readonly record struct Won(int Level);
}
