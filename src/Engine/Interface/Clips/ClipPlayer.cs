namespace Arena.Engine.Interface.Clips;

/// <summary>Plays one of its clips at a time on its object.</summary>
public sealed class ClipPlayer : Component, IAnimate
{
    private readonly List<ClipState> _states = [];
    private readonly List<SceneObject?> _targets = [];
    private ClipState? _current;
    private float _calledUntil;

    /// <summary>The one that <see cref="Play()"/> plays. Setting it adds it to the others.</summary>
    public InterfaceClip? Clip
    {
        get => _current?.Clip;
        set
        {
            Stop();
            _current = value is null ? null : StateOf(value);
        }
    }

    public bool IsPlaying { get; private set; }

    public bool PlaysOnEnable { get; set; }

    /// <summary>Goes on while the game is paused. For menus.</summary>
    public bool IsUnscaled { get; set; }

    /// <summary>The state of a clip by its name.</summary>
    public ClipState this[string name] =>
        _states.Find(state => state.Clip.Name == name)
            ?? throw new KeyNotFoundException($"{this} has no clip '{name}'. Give it one with Add.");

    public ClipPlayer Add(InterfaceClip clip)
    {
        var state = StateOf(clip);
        _current ??= state;
        return this;
    }

    /// <summary>Goes on from where the clip stands; after its end, from the start.</summary>
    public void Play()
    {
        if (_current is null) return;
        if (_current.Time >= _current.Length && !_current.Clip.Loops) _current.Time = 0;
        _calledUntil = _current.Time > 0 ? _current.Time : -1;
        IsPlaying = true;
        FindTargets(_current.Clip);
        Show(_current);
    }

    public void Play(string name)
    {
        var state = this[name];
        if (_current != state) Stop();
        _current = state;
        Play();
    }

    /// <summary>What is shown stays as it is; the clip will begin at its start again.</summary>
    public void Stop()
    {
        IsPlaying = false;
        if (_current is not null) _current.Time = 0;
    }

    /// <summary>Back to the start of the clip, which goes on playing if it was.</summary>
    public void Rewind()
    {
        if (_current is not null) _current.Time = 0;
        _calledUntil = -1;
    }

    public void Animate(float deltaTime)
    {
        if (!IsPlaying || _current is not { } state) return;
        state.Time += (IsUnscaled ? World.Clock.UnscaledDeltaTime : deltaTime) * state.Speed;
        var clip = state.Clip;
        while (clip.Loops && clip.Length > 0 && state.Time >= clip.Length)
        {
            Call(clip, clip.Length);
            if (!IsPlaying || _current != state) return;
            state.Time -= clip.Length;
            _calledUntil = -1;
        }

        if (state.Time >= clip.Length)
        {
            state.Time = clip.Length;
            IsPlaying = false;
        }

        Show(state);
        Call(clip, state.Time);
    }

    protected override void OnEnabled()
    {
        if (PlaysOnEnable) Play();
    }

    protected override void OnDisabled() => Stop();

    /// <summary>Everything between the last call and now, also when a long frame has jumped over it.</summary>
    private void Call(InterfaceClip clip, float until)
    {
        var from = _calledUntil;
        _calledUntil = until;
        foreach (var call in clip.Calls)
            if (call.Time > from && call.Time <= until)
                ClipCalls.Invoke(Object, call);
    }

    private void FindTargets(InterfaceClip clip)
    {
        _targets.Clear();
        foreach (var track in clip.Tracks) _targets.Add(InterfaceClip.Find(Object, track.Path));
    }

    private void Show(ClipState state)
    {
        var tracks = state.Clip.Tracks;
        for (var i = 0; i < tracks.Count && i < _targets.Count; i++)
            if (_targets[i] is { IsDestroyed: false } target)
                tracks[i].Write(target, state.Time);
    }

    private ClipState StateOf(InterfaceClip clip)
    {
        if (_states.Find(state => state.Clip == clip) is { } known) return known;
        _states.Add(new(clip));
        return _states[^1];
    }
}
