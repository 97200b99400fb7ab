/*
 * Benchmarks three common operations on a small tree, a figure with an arm and a hand, which is
 * built once and shared by them.
 */
using BenchmarkDotNet.Attributes;
using Stage;

namespace Bench;

/// <summary>What nearly every line of game code does to the tree.</summary>
[MemoryDiagnoser]
public class TreeBenchmarks
{
    private Host _host = null!;
    private SceneObject _figure = null!;
    private Transform _hand = null!;

    [GlobalSetup]
    public void Build()
    {
        _host = new Host(new HostOptions { Seed = 1 });
        _figure = Scenes.Active.Root.Add("Figure", new SpriteRenderer());
        _hand = _figure.Add("Arm", at: (1, 0)).Add("Hand", at: (0, 1), new SpriteRenderer()).Transform;
    }

    [GlobalCleanup]
    public void Close() => _host.Dispose();

    /// <summary>
    /// The hand is two levels below the figure, so its place has to reflect a move made further up.
    /// </summary>
    [Benchmark]
    public Vector3 Move_and_read_a_place_below()
    {
        _figure.Transform.LocalPosition += (0.1f, 0);
        return _hand.Position;
    }

    [Benchmark]
    public SpriteRenderer? Find_a_component() => _figure.Get<SpriteRenderer>();

    /// <summary>
    /// Destroying the copy at once keeps the tree from growing with each call.
    /// </summary>
    [Benchmark]
    public void Copy_a_figure_and_destroy_it() => _figure.Copy().DestroyNow();
}
