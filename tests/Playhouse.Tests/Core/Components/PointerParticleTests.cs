/*
 * Checks particles that follow a pressed pointer, inside the running MeadowTrial show. The
 * constructor hangs a PointerParticle with two emitters into the active scene, and the tests then
 * press, move and release through the show and count living particles. Screen places map to the
 * world at 100 pixels a unit around x = 960.
 */
using Director;

namespace Playhouse.Tests.Core;

[Collection(nameof(MeadowTests))]
public sealed class PointerParticleTests : IDisposable
{
    /// <summary>
    /// This has to be made before the constructor body runs, because that body reads Camera.Main
    /// and the active scene.
    /// </summary>
    private readonly Show _show = new("MeadowTrial");
    /// <summary>
    /// Neither emitter plays by itself, so particles that are counted were started by
    /// PointerParticle.
    /// </summary>
    private readonly ParticleEmitter _trail = new() { PlayOnEnable = false, Rate = 60, Life = 0.5f };
    private readonly ParticleEmitter _burst = new() { PlayOnEnable = false, Loops = false, Burst = 5, Life = 0.5f };
    private readonly SceneObject _sparkle;

    public PointerParticleTests()
    {
        _sparkle = new SceneObject("Sparkle",
            new PointerParticle { targetCamera = Camera.Main!, followParticle = _trail, pressParticle = _burst });
        _sparkle.Add("Trail", _trail);
        _sparkle.Add("Burst", _burst);
        Scenes.Active.Root.Add(_sparkle);
        _show.Play(0.1f);
    }

    public void Dispose() => _show.Dispose();

    [Fact]
    public void Only_a_short_tap_bursts_and_nothing_trails_behind_a_lifted_finger()
    {
        // (1160 - 960) / 100 gives the expected x of 2, reached at once on a press.
        _show.Press((1160, 540));
        Assert.Equal(2, _sparkle.Transform.Position.X, 0.001f);
        _show.Play(0.05f);
        Assert.True(_trail.Count > 0);
        _show.Release();
        Assert.True(_burst.Count > 0);
        // A second outlasts the particle life of 0.5, so a trail that still emitted would leave a
        // count above zero.
        _show.Play(1);
        Assert.Equal((0, 0), (_trail.Count, _burst.Count));

        _show.Press((1160, 540));
        _show.Play(0.3f);
        _show.Release();
        Assert.Equal(0, _burst.Count);
    }

    [Fact]
    public void It_catches_up_with_the_finger_without_leaving_garbage()
    {
        _show.Press((960, 800));
        // The finger jumps from x = 0 to x = 5. The sparkle must have set out but not arrived, and
        // gets there within the next second.
        _show.Move((1460, 800));
        Assert.InRange(_sparkle.Transform.Position.X, 1, 4.5f);
        _show.Play(1);
        Assert.Equal(5, _sparkle.Transform.Position.X, 0.01f);
        Assert.Equal(0, Garbage.Of(() => _show.Play(0.1f)));
    }
}
