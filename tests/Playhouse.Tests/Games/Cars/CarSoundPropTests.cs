/*
 * Sends a plain car of two circles past bridges and areas that sound, and checks when their
 * sources play. Car starts at the origin and moves along x without gravity, so where it is follows
 * from speed and time, and the triggers know it by its tag. The clips are silent samples, as only
 * whether a source plays counts. The last test needs no car and checks that sounds of things go
 * through the one SoundsPlayer.
 */
using Playhouse.Games.Cars;
using Playhouse.Games.Garage;
using Playhouse.Games.Vehicles;

namespace Playhouse.Tests.Games.Cars;

/// <summary>What sounds along the road.</summary>
public sealed class CarSoundPropTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// Just below 25 no post is heard, while at 30 three are heard within the second.
    /// </summary>
    [Theory]
    [InlineData(24.9f, 0)]
    [InlineData(30, 3)]
    public void A_quick_car_hears_the_posts_of_a_bridge_one_after_the_other(float speed, int posts)
    {
        _host.Root.Add("Bridge", at: (30, 0),
            new BoxCollider { Size = (60, 10), IsTrigger = true },
            new BridgeSounds { birds = Clip("birds", 5), columnPass = Clip("post", 0.1f) });
        var car = Car(speed, length: 6);
        var sources = _host.Root.Child("Bridge")!.GetAll<SoundSource>();
        var (birds, columns) = (sources[0], sources[1]);

        // The bridge reaches from 0 to 60, so the car is on it from the start. The 60 frames make
        // one second, as the car's place below confirms.
        Assert.Equal(posts, CountStarts(columns, frames: 60));
        Assert.InRange(birds.Position, 0.95, 1);
        Assert.InRange(car.Transform.Position.X, speed * 0.9f, speed * 1.1f);
    }

    [Fact]
    public void The_sound_of_an_area_lasts_while_any_part_of_the_car_is_in_it()
    {
        var area = _host.Root.Add("Cave", at: (10, 0), new BoxCollider { Size = (10, 10), IsTrigger = true },
            new SoundSource { Clip = Clip("drip", 1) }, new SoundLoopInTrigger { transitionDuration = 0.2f });
        var source = area.Get<SoundSource>()!;
        Car(speed: 10, length: 3);
        // The area reaches from 5 to 15. At 0.4 s the car's front edge is at 4.5, just outside.
        _host.Play(0.4f);
        Assert.False(source.Enabled);

        // At 1.6 s the front circle, at 16, has left, but the wheel at 13 is still inside and must
        // keep the sound up.
        _host.Play(1.2f);
        Assert.Equal((1, true), (source.Volume, source.IsPlaying));

        // The wheel is out at about 1.85 s, and the fade of 0.2 s is long over at 2.8 s.
        _host.Play(1.2f);
        Assert.False(source.Enabled);
    }

    [Fact]
    public void An_area_that_was_switched_off_around_the_car_is_silent_without_it()
    {
        var area = _host.Root.Add("Cave", new BoxCollider { Size = (10, 10), IsTrigger = true },
            new SoundSource { Clip = Clip("drip", 1) }, new SoundLoopInTrigger { transitionDuration = 0.2f });
        var car = Car(speed: 1);
        _host.Play(0.5f);
        Assert.True(area.Get<SoundSource>()!.IsPlaying);

        area.Active = false;
        // The car goes away while the area is off, so the area must not still count it as inside
        // when it comes on again.
        car.Transform.Position = (50, 0);
        _host.Frame();
        area.Active = true;
        _host.Play(0.5f);
        Assert.False(area.Get<SoundSource>()!.IsPlaying);

        car.Transform.Position = (0, 0);
        _host.Play(0.5f);
        Assert.True(area.Get<SoundSource>()!.IsPlaying);
    }

    [Fact]
    public void Sounds_of_things_are_played_by_the_scenes_one_player()
    {
        var source = _host.Root.Add("Player", new SoundsPlayer()).Get<SoundSource>()!;
        var sound = new SoundWithVolume { clips = [Clip("a", 0.1f), Clip("b", 0.1f)] };
        var random = new SoundRandom { _soundSO = new SoundAsset { soundData = [new SoundData { _clips = [Clip("c", 0.1f)] }] } };
        _host.Root.Add("Thing", sound, random);

        AssertSounds(true, () => sound.PlaySoundClip(1));
        // There are clips 0 and 1 only. An index past the end must stay quiet and not throw.
        AssertSounds(false, () => sound.PlaySoundClip(2));
        AssertSounds(true, sound.PlayRandomSoundClip);
        AssertSounds(true, () => random.PlayRandomClip(0));
        AssertSounds(false, () => random.PlayRandomClip(1));

        void AssertSounds(bool sounds, Action play)
        {
            // Silences what the call before has started, so that IsPlaying speaks of this call
            // alone.
            source.Stop();
            play();
            Assert.Equal(sounds, source.IsPlaying);
        }
    }

    /// <summary>
    /// At a rate of 1000, 0.1 s makes 100 samples.
    /// </summary>
    private static SoundClip Clip(string name, float seconds) => SoundClip.FromSamples(name, new float[(int)(seconds * 1000)], rate: 1000);

    /// <summary>
    /// Counts the frames in which the source goes from silent to playing. A clip begun anew while
    /// it still plays is not counted, so posts must be further apart than their clip is long.
    /// </summary>
    private int CountStarts(SoundSource source, int frames)
    {
        var starts = 0;
        for (var i = 0; i < frames; i++)
        {
            var wasPlaying = source.IsPlaying;
            _host.Frame();
            starts += source.IsPlaying && !wasPlaying ? 1 : 0;
        }
        return starts;
    }

    /// <summary>
    /// The wheel hangs length units behind the body with a collider of its own, which makes the car
    /// leave a trigger in two steps.
    /// </summary>
    private Body Car(float speed, float length = 1)
    {
        var car = _host.Root.Add("Car", new Body { GravityFactor = 0 }, new CircleCollider { Radius = 0.5f });
        car.Tag = ConstantsCars.Car;
        car.Add("Wheel", at: (-length, 0), new CircleCollider { Radius = 0.5f }).Tag = ConstantsCars.Car;
        car.Get<Body>()!.Velocity = (speed, 0);
        return car.Get<Body>()!;
    }
}
