/*
 * Counts how often a particle emitter's sound starts, either once for a run or again as the
 * particles grow in number.
 */
using Playhouse.Games.Vehicles;

namespace Playhouse.Tests.Games.Vehicles;

public sealed class ParticlesSoundTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(3, 0, 1)]
    [InlineData(3, 3, 4)]
    public void Particles_sound_once_a_run_or_as_they_become_more(int first, int step, int times)
    {
        // Twenty samples at 1000 a second last 20 ms. The clip is over before enough new particles
        // appear, so each start shows as a change from silence to playing.
        var spark = SoundClip.FromSamples("spark", new float[20], rate: 1000);
        var source = _host.Root.Add("Sparks", new ParticleEmitter { Rate = 10, Duration = 1, Life = 5 },
            new ParticlesSound { audioClip = [spark], particlesNeedForPlaySound = first, particlesCountForNextStep = step })
            .Get<SoundSource>()!;
        var starts = 0;
        for (var i = 0; i < 120; i++)
        {
            var wasPlaying = source.IsPlaying;
            _host.Frame();
            starts += source.IsPlaying && !wasPlaying ? 1 : 0;
        }
        Assert.Equal(times, starts);
    }
}
