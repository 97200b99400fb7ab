/*
 * Takes a kept car in and out of races and checks its engine, its brakes and a sound that follows
 * its speed. The sources are picked by their place in the list under the car's Sounds object: 2 is
 * the engine's loop and 5 the brakes, so a change of their order there breaks these tests.
 */
using Playhouse.Games.Cars;

namespace Playhouse.Tests.Games.Cars;

public sealed class CarSoundsTests
{
    private static SoundClip Clip(string name, float seconds = 1) => SoundClip.FromSamples(name, new float[(int)(48000 * seconds)]);

    [Fact]
    public void In_every_race_one_engine_starts_and_follows_the_finger()
    {
        using var kept = new KeptCar();
        var sounds = kept.View.Get<CarSounds>()!;
        sounds.engineAccelrationVol = 1;
        var loop = Sources(sounds)[2];
        loop.Clip = Clip("engine");
        // Three rounds show that the engine starts anew in each race, not just in the first.
        for (var race = 0; race < 3; race++)
        {
            kept.ComeTo("City");
            // The engine starts about 4 s into the race: not yet at 3.9 s, but by 4.1 s.
            kept.Play(3.9f);
            Assert.False(sounds._startedEngine);
            kept.Play(0.2f);
            Assert.True(sounds._startedEngine);

            kept.Drive.accelerate = true;
            kept.Drive.currentTouchPosition = 0.5f;
            kept.Play(0.5f);
            Assert.Equal(0.32f, loop.Volume, 0.02f);
            kept.Drive.accelerate = false;
            kept.Play(3);
            // Without the finger the loop fades to nothing but keeps running, ready to swell
            // again.
            Assert.Equal((0, true), (MathF.Round(loop.Volume, 2), loop.IsPlaying));

            // The sounds must end when the load begins, before the garage is there.
            ScenesManager.instance!.ExecuteOnSceneLoadBegin("Garage_Standart");
            Assert.False(sounds._startedEngine || Sources(sounds).Any(source => source.IsPlaying));
            kept.ComeTo("Garage_Standart");
            // Longer than the 4 s after which a race would have started the engine.
            kept.Play(5);
            Assert.False(sounds._startedEngine);
        }
    }

    [Theory]
    [InlineData(10, false)]
    [InlineData(20, true)]
    public void Brakes_are_heard_once_and_only_at_speed(float speed, bool isHeard)
    {
        using var kept = new KeptCar();
        var sounds = kept.View.Get<CarSounds>()!;
        sounds.breaks = Clip("brakes", 0.1f);
        kept.ComeTo("City");
        kept.Play(4.5f);

        kept.Body.GravityFactor = 0;
        kept.Body.Velocity = (speed, 0);
        kept.Drive.breaks = true;
        kept.Frame();
        Assert.Equal(isHeard, Sources(sounds)[5].IsPlaying);
        // The brakes are still held, but the clip of 0.1 s is over and must not begin again.
        kept.Play(0.3f);
        Assert.False(Sources(sounds)[5].IsPlaying);
    }

    /// <summary>
    /// The direction does not matter: -20 gives half the volume. At 60 it is full.
    /// </summary>
    [Theory]
    [InlineData(4, 0.05f)]
    [InlineData(-20, 0.5f)]
    [InlineData(60, 1)]
    public void A_sound_is_as_loud_as_the_car_is_quick(float speed, float volume)
    {
        using var kept = new KeptCar();
        var source = kept.View.SceneObject.Add(new SoundSource { Volume = 0.7f });
        kept.View.SceneObject.Add(new CarSoundVolume { _audio = source });
        kept.ComeTo("Garage_Standart");
        kept.Play(0.1f);
        // Outside races the source keeps the volume it was given.
        Assert.Equal(0.7f, source.Volume);

        kept.ComeTo("City");
        kept.Body.Velocity = (speed, 0);
        kept.Body.Enabled = false;
        // Set once more with the body off, so that nothing changes the speed before it is read.
        kept.Body.Velocity = (speed, 0);
        kept.Play(0.1f);
        Assert.Equal(volume, source.Volume, 0.01f);
    }

    private static List<SoundSource> Sources(CarSounds sounds) => sounds.SceneObject.Child("Sounds")!.GetAll<SoundSource>();
}
