/*
 * Puts a dancing hamster and a drum on an isle that notices a plane from afar. The place itself
 * carries the wide trigger circle, the music ducking, the eyes that follow and the HamsterMexico,
 * which gets the hamster's animator and the dance music. The hamster's figure supplies the states
 * "Dance" and "Idle" as well as its voice, which the dance clip calls. The drum stands apart from
 * all this and answers touches with a clip of its own.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using Playhouse.Shell;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A hamster that dances for the plane, with a drum beside it.</summary>
internal static class DancingHamster
{
    /// <summary>
    /// The isle, the drum and the hamster are all placed at this height, so they stay on one floor
    /// when it changes.
    /// </summary>
    private const float Ground = -3.9f;

    /// <summary>The tip of its isle may stand in the grass: higher up, a low plane would hide it.</summary>
    private const float RoomBelow = 5.3f;

    /// <summary>The length of a beat of its music, in seconds.</summary>
    private const float Beat = 0.5f;

    /// <summary>
    /// Used twice, as the flight and as the "Idle" way, so the hamster stands the same before a
    /// dance and after it.
    /// </summary>
    private static readonly Clip _stands = new("stands", 4,
        Turn("head", ToAndFro(4, 2, -4, 4)),
        Turn("arm-left", ToAndFro(4, 2, -4, 6)),
        Turn("arm-right", ToAndFro(4, 2, 4, -6)),
        Turn("body", ToAndFro(4, 2, -1.5f, 1.5f)),
        Stretch(Whole, ToAndFro(4, 2, 1, 1.02f)),
        Scale("eye-*", Blinks.At(1.3f, 3.1f)))
    { Loops = true, StaggersStart = true };

    /// <summary>
    /// Lasts 8 beats, which is 4 seconds. Arms, hat and body stretch swing 8 times, once a beat,
    /// and the legs 4 times, once in two beats. The keys built from Beat follow a new tempo, but
    /// the call at 0.1 and the blink at 1.6 are plain seconds and do not. The body steps to -0.5,
    /// back, to 0.5 and back to 0, so the loop closes without a jump.
    /// </summary>
    private static readonly Clip _dances = new("dances", 8 * Beat,
        Call<PassiveObjectSound>(0.1f, static voice => voice.PlaySound(0)),
        Turn("arm-left", ToAndFro(8 * Beat, 8, -22, 24)),
        Turn("arm-right", ToAndFro(8 * Beat, 8, -24, 22)),
        Turn("leg-left", ToAndFro(8 * Beat, 4, -12, 14)),
        Turn("leg-right", ToAndFro(8 * Beat, 4, -14, 12)),
        Turn("body", ToAndFro(8 * Beat, 4, -5, 5)),
        Turn("head", ToAndFro(8 * Beat, 4, 8, -8)),
        Lift("hat", ToAndFro(8 * Beat, 8, 0, 0.1f)),
        Move(Whole, (0, 0), (2 * Beat, -0.5f, 0), (4 * Beat, 0), (6 * Beat, 0.5f, 0), (8 * Beat, 0)),
        Stretch(Whole, ToAndFro(8 * Beat, 8, 0.96f, 1.05f)),
        Show("mouth", (0, "open"), (6 * Beat, null)),
        Scale("eye-*", Blinks.At(1.6f)))
    { Loops = true };

    /// <summary>
    /// In the greeting the hat spins only between 0.2 and 0.5 seconds, just while it is held up at
    /// 0.9. A full 360 brings it down the way it was.
    /// </summary>
    private static readonly Flyer _hamster = new("dancing-hamster", "hamster-hey")
    {
        Flight = _stands,
        Greets = new Clip("greets", 1.3f,
            Lift("hat", (0, 0), (0.2f, 0.9f), (0.5f, 0.9f), (0.75f, -0.05f), (0.9f, 0)),
            Turn("hat", (0, 0), (0.2f, 0), (0.5f, 360), (0.9f, 360)),
            Lift(Whole, (0, 0), (0.15f, 0.5f), (0.4f, 0)),
            Turn("arm-left", (0, 0), (0.12f, -30), (0.3f, 20), (0.5f, -30), (0.9f, 0)),
            Turn("arm-right", (0, 0), (0.12f, 30), (0.3f, -20), (0.5f, 30), (0.9f, 0))),
        Ways = [new("Dance", _dances), new("Idle", _stands)],
    };

    /// <summary>
    /// Skin and drum are back at full size by 0.4 seconds, before the clip ends at 0.5, so nothing
    /// snaps at its end.
    /// </summary>
    private static readonly Clip _drums = new("drums", 0.5f,
        Scale("skin", (0, 1), (0.06f, 1.08f, 0.5f), (0.2f, 0.97f, 1.2f), (0.35f, 1)),
        Stretch(Whole, (0, 1), (0.06f, 0.9f), (0.2f, 1.06f), (0.4f, 1)));

    /// <summary>
    /// Leaves 1.4 units more than the 3.9 from the place's middle to the floor.
    /// </summary>
    public static Encounter Friend => new("meet-dancer", Make) { RoomBelow = RoomBelow };

    private static SceneObject Make()
    {
        var hamster = _hamster.MakeFigure();
        // Sits on the hamster and not on the place because the dance clip, played by the hamster's
        // animator, calls for a PassiveObjectSound. Its one category is the 0 in that call.
        hamster.Add(new PassiveObjectSound
        {
            audioClipCategories = [new() { audioClips = [Content.Sound("hamster-hey")], volume = 0.5f }],
        });
        hamster.Add(new PlaneGreeter());
        // The hamster has to exist by now, since the eyes and the animator are taken from it. The
        // trigger's radius of 9 reaches far past the figures, so a plane is noticed well before it
        // gets to them.
        var place = new SceneObject("Dance floor",
            new SortingGroup { Order = SkyThing.Behind }, new CircleCollider { Radius = 9, IsTrigger = true },
            new SoundSource(), new MusicDucker { _decibels = 30 },
            new StalkingEye { eyes = Onlookers.EyesOf(hamster, reach: 0.05f), eyeSpeed = 6 },
            new HamsterMexico
            {
                _soundDance = Content.Sound("hamster-dance"),
                _animator = hamster.Get<Animator>()!,
                _heroAnimationReaction = new HeroAnimationToObject(HeroAnimationType.Happy),
            })
        { Layer = Layers.SkyLife };
        place.Add(Isle.Make(), at: (0, Ground));
        // Add returns the drum just added, so the filter lands on the drum and not on the place.
        place.Add(Content.Figure("dance-drum", scale: 0.8f).WithTouchReaction(_drums, "sky-drum-a"), at: (2, Ground))
            .Add(new CornerTouchFilter());
        place.Add(hamster, at: (-0.4f, Ground));
        return place;
    }
}
