/*
 * Times a whole physics frame in a crowded arena and splits it into four parts. Run warms the
 * arena up, then records time and allocated bytes for each frame and prints medians, a mean and
 * the parts. CrowdedArena builds its world in the constructor; Step moves the units, steps the
 * loop, casts rays and looks for overlaps, with a call of Note after each. Note adds to tick
 * counters that are never reset, so Parts must be told the number of all frames, warm-up included.
 */
using System.Diagnostics;
using Arena.Engine.Maths;

namespace Arena.Bench.Foundation;

/// <summary>A full arena: 300 boxes, 20 units on their way, 40 loose bodies, 30 triggers, 200 rays and 100 overlaps a frame.</summary>
public static class PhysicsBench
{
    private const int Frames = 2000;

    /// <summary>Until the compiler has settled and the pools have grown to what the arena needs.</summary>
    private const int WarmUpFrames = 8000;

    public static void Run()
    {
        var arena = new CrowdedArena();
        for (var i = 0; i < WarmUpFrames; i++) arena.Step(i);

        var times = new double[Frames];
        var garbage = new long[Frames];
        for (var i = 0; i < Frames; i++)
        {
            // Bytes are kept for each frame and not as one sum, so that a rare growth of a pool
            // shows in the mean but leaves the median alone.
            var bytes = GC.GetAllocatedBytesForCurrentThread();
            var start = Stopwatch.GetTimestamp();
            arena.Step(i);
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            garbage[i] = GC.GetAllocatedBytesForCurrentThread() - bytes;
        }

        // Each array is sorted by itself, so from here on the same index no longer means the same
        // frame.
        Array.Sort(garbage);
        Array.Sort(times);
        Figure.Print("physics.frame", times[Frames / 2], "ms", goal: 1);
        Figure.Print("physics.garbage", garbage[Frames / 2], "B", goal: 0);

        // The library's own pools grow now and then.
        Figure.Print("physics.mean-garbage", garbage.Average(), "B", goal: 1);
        foreach (var (name, microseconds) in arena.Parts(Frames + WarmUpFrames))
            Console.WriteLine(FormattableString.Invariant($"  {name}: {microseconds:0} us a frame"));
    }

    private sealed class CrowdedArena
    {
        private const float HalfSize = 29;

        private readonly World _world = new(new() { Seed = 3, Layers = ArenaLayers.CreateTable() });
        private readonly List<CharacterController> _units = [];
        private readonly List<Rigidbody> _loose = [];
        /// <summary>
        /// The length must stay a power of two: Step wraps its index with "&amp; 1023".
        /// </summary>
        private readonly (Vector3 From, Vector3 Way)[] _rays = new (Vector3, Vector3)[1024];
        private readonly Collider[] _found = new Collider[32];
        private readonly long[] _ticks = new long[4];

        public CrowdedArena()
        {
            ArenaLayers.SetUp(_world.Physics.Matrix, _world.Layers);
            Put(ArenaLayers.Stage, new(0, -0.5f, 0), 0, new BoxCollider { Size = new(64, 1, 64) });
            // The walls stand 31 from the middle, each turned with its side. They are 6 high and
            // centred at 3, so they rest on the floor.
            for (var side = 0; side < 4; side++)
                Put(ArenaLayers.Stage, Angles.DirectionOf(side * 90) * 31 + Vector3.UnitY * 3, side * 90,
                    new BoxCollider { Size = new(64, 6, 1) });
            // With the floor and four walls these make 300 boxes. Every fifth is a low step of
            // 0.25, and every third is turned, so that not all are aligned with the axes.
            for (var i = 0; i < 295; i++)
            {
                var size = new Vector3(Any(0.5f, 3), i % 5 == 0 ? 0.25f : Any(0.2f, 3.2f), Any(0.5f, 3));
                Put(ArenaLayers.Stage, Place(size.Y / 2), i % 3 == 0 ? Any(0, 180) : 0, new BoxCollider { Size = size });
            }

            for (var i = 0; i < 30; i++) Put(ArenaLayers.Default, Place(1), 0, new BoxCollider { Size = new(2), IsTrigger = true });
            for (var i = 0; i < 20; i++)
            {
                var unit = new CharacterController { Radius = 0.4f, Height = 1.8f };
                Put(ArenaLayers.Enemy, Place(4), 0, unit);
                _units.Add(unit);
            }

            // Even numbers become boxes and odd ones spheres, 20 of each.
            for (var i = 0; i < 40; i++)
            {
                var body = new Rigidbody();
                Put(ArenaLayers.Default, Place(5), 0, body, i % 2 == 0
                    ? new BoxCollider { Size = new(0.6f) }
                    : new SphereCollider { Radius = 0.3f });
                _loose.Add(body);
            }

            // Drawn once in advance, so that Step spends no time on random numbers for its
            // queries.
            for (var i = 0; i < _rays.Length; i++)
                _rays[i] = (Place(Any(0.3f, 2.8f)), new(Any(-1, 1), Any(-0.1f, 0.1f), Any(-1, 1)));
        }

        public void Step(int frame)
        {
            // Comes before the first timestamp: a kick counts in the time of the frame but in none
            // of the four parts.
            if (frame % 60 == 0) Kick();
            var start = Stopwatch.GetTimestamp();
            // A unit turns by 17 degrees every 40 frames: in frame 80, unit 3 heads for (2 + 3) *
            // 17 = 85. The 0.1 downwards presses it to the ground.
            for (var i = 0; i < _units.Count; i++)
                _units[i].Move(Angles.DirectionOf((frame / 40 + i) * 17) * 0.08f - new Vector3(0, 0.1f, 0));
            Note(0, ref start);
            _world.Loop.Step(1 / 60f);
            Note(1, ref start);
            // Origins slide on with the frame while directions stay with i, so the pairs change.
            // In frame 1000, ray 100 starts at origin 76 (1100 & 1023) and takes direction 100.
            for (var i = 0; i < 200; i++) _world.Physics.Ray(_rays[(frame + i) & 1023].From, _rays[i].Way, 20, LayerMask.All, out _);
            Note(2, ref start);
            for (var i = 0; i < 100; i++)
                _world.Physics.OverlapSphere(_rays[(frame + i) & 1023].From, 1.5f, LayerMask.All, _found, Triggers.Include);
            Note(3, ref start);
        }

        /// <summary>
        /// The names must be in the order of the numbers that Step passes to Note.
        /// </summary>
        public IEnumerable<(string, double)> Parts(int frames)
        {
            string[] names = ["20 moves", "step with 40 bodies and 30 triggers", "200 rays", "100 overlaps"];
            // Ticks become microseconds for one frame: at 10,000,000 ticks a second, 50,000,000
            // ticks over 10,000 frames give 500.
            return names.Select((name, i) => (name, _ticks[i] * 1e6 / Stopwatch.Frequency / frames));
        }

        /// <summary>Keeps the loose bodies awake and in the arena.</summary>
        private void Kick()
        {
            foreach (var body in _loose)
            {
                var place = body.Transform.Position;
                // Brings back what has fallen below the floor or is more than 29 from the middle.
                // That limit is a circle, so a body at (25, 25), about 35 away, is moved too.
                if (place.Y < -1 || place.Flat().Length() > HalfSize) body.Transform.Position = Place(4);
                body.Velocity = new(Any(-4, 4), 1.5f, Any(-4, 4));
                body.AngularVelocity = new(Any(-2, 2), 2, 1);
            }
        }

        /// <summary>
        /// Layer, place and components are set before the object is activated, so that it enters
        /// the simulation complete.
        /// </summary>
        private void Put(string layer, Vector3 at, float turn, params Component[] components)
        {
            var placed = new SceneObject(_world, "thing") { Layer = _world.Layers[layer] };
            placed.Transform.Position = at;
            placed.Transform.Rotation = Rotations.Euler(0, turn, 0);
            foreach (var component in components) placed.Add(component);
            placed.SetActive(true);
        }

        private Vector3 Place(float height) => new(Any(-HalfSize, HalfSize), height, Any(-HalfSize, HalfSize));
        private float Any(float from, float to) => _world.Random.Range(from, to);

        /// <summary>
        /// Charges the time since start to one part and moves start to now, so that the next part
        /// begins where this one ends.
        /// </summary>
        private void Note(int part, ref long start)
        {
            var now = Stopwatch.GetTimestamp();
            _ticks[part] += now - start;
            start = now;
        }
    }
}
