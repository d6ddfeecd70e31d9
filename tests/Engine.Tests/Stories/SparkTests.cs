using System.Collections;
using Arena.Engine.Routines;

namespace Arena.Engine.Tests.Stories;

/// <summary>A pooled spark.</summary>
public class SparkTests
{
    [Fact]
    public void A_spark_glows_for_a_moment_and_is_used_again()
    {
        var test = new TestWorld();
        var pool = new SparkPool(test.World);

        var first = pool.Glow(new(1, 2, 3));
        Assert.Equal(new(1, 2, 3), first.Transform.Position);
        Assert.NotSame(first, pool.Glow(Vector3.Zero));

        test.Step(30);
        Assert.False(first.Object.IsActive);
        Assert.Same(first, pool.Glow(Vector3.One));
    }

    private sealed class SparkPool(World world)
    {
        private static readonly Template Spark = new("spark", root => root.Add<Spark>());

        private readonly Queue<Spark> _idle = [];

        public Spark Glow(Vector3 place)
        {
            var spark = _idle.Count > 0 ? _idle.Dequeue() : Spark.Build(world).Require<Spark>();
            spark.Faded = _idle.Enqueue;
            spark.Transform.Position = place;
            spark.Object.SetActive(true);
            return spark;
        }
    }

    private sealed class Spark : Component
    {
        public Action<Spark>? Faded { get; set; }

        protected override void OnEnabled() => StartRoutine(Glow());

        private IEnumerator Glow()
        {
            yield return Wait.Seconds(0.3f);
            Object.SetActive(false);
            Faded?.Invoke(this);
        }
    }
}
