/*
 * Sets up a band of eight musicians and three owls, each answering taps. Each musician has its own
 * method, which picks a kind of sound player, hands it to AddMusician for the shared parts (rug,
 * notes, figure, animator) and wires the tap. The group names "instruments", "music" and "chatter"
 * tie it together: they select sounds from the audio kit, the look of a rug and what an owl stops.
 * The kit is therefore added first, and the finished musicians go to Encore together with a hand.
 */
using Director.Trials.Band;
using Playhouse.Gameplay;
using Playhouse.Shell;
using Stage;

namespace Director.Trials;

/// <summary>
/// A band that plays each instrument with another kind of sound player. An owl hushes all who stand on rugs of its colour, and the parrot
/// speaks the language of the button.
/// </summary>
internal sealed class SoundsTrial : Trial
{
    /// <summary>
    /// Heights of the rugs. The back row stands at x -5.25, -1.75, 1.75 and 5.25, the front row at
    /// -6, -2, 2 and 6, so the rows are staggered.
    /// </summary>
    private const float BackRow = 0.72f;
    private const float FrontRow = -2.92f;

    /// <summary>
    /// The order counts: AddBells pairs the note at index i with the figure's part "bell-{i + 1}",
    /// so "band-bell-1" belongs to "bell-1".
    /// </summary>
    private static readonly string[] _bells = ["band-bell-1", "band-bell-2", "band-bell-3", "band-bell-4", "band-bell-5"];
    private static readonly string[] _drums = ["band-drum-1", "band-drum-2", "band-drum-3", "band-drum-4"];
    /// <summary>
    /// The second argument of Range is a count, so this gives band-marimba-1 to band-marimba-8, in
    /// the order in which they are played.
    /// </summary>
    private static readonly string[] _phrases = [.. Enumerable.Range(1, 8).Select(i => $"band-marimba-{i}")];
    private static readonly string[] _tunes = ["band-polka", "band-waltz", "band-evening"];

    /// <summary>The first one is never said first.</summary>
    private static readonly string[] _lines =
    [
        "band-chatter-again", "band-chatter-hello", "band-chatter-instruments", "band-chatter-music-box", "band-chatter-jam",
        "band-chatter-banana",
    ];

    protected internal override IReadOnlyList<string> ArtFolders => ["trials/band", "shared/particles"];

    protected internal override void Build(SceneObject root)
    {
        // Each sound that a musician asks for must stand here under the same group. The group also
        // decides which owl silences it, so moving a sound to another group means changing its
        // musician's rug too.
        root.AddAudioKit(
            ("instruments", [.. _drums, .. _bells, "band-gong", "band-chimes"]),
            ("music", [.. _phrases, .. _tunes, "band-music-box"]),
            ("chatter", [.. _lines]));
        root.Add("Camera", new Camera());
        root.AddBackdrop("band-stage");

        // Back row from left to right, then front row from left to right; Encore gets them in this
        // order.
        Musician[] band =
        [
            AddBells(root), AddGong(root), AddChimes(root), AddParrot(root),
            AddDrum(root), AddMarimba(root), AddMusicBox(root), AddAccordion(root),
        ];
        AddOwl(root, hushes: "instruments", x: -2.4f);
        AddOwl(root, hushes: "music", x: 0);
        AddOwl(root, hushes: "chatter", x: 2.4f);

        root.Add(new Encore { _hand = root.AddHand(), _band = band });
    }

    /// <summary>Its notes ring on over each other.</summary>
    private static Musician AddBells(SceneObject root)
    {
        var player = new SoundPlayer { _track = "Effects" };
        var bird = AddMusician(root, "bells", at: (-5.25f, BackRow), "instruments", player, BandMovements.Bells);
        // The parts and notes are looked up once. Place is a Transform, not a point, so each tap
        // compares with where the bells are at that moment.
        var figure = bird.Get<Figure>()!;
        (Transform Place, SoundItem Note)[] bells =
            [.. _bells.Select((note, i) => (figure.Part($"bell-{i + 1}").Transform, root.AddSoundItem("instruments", note)))];
        bird.SceneObject.Tapped(at =>
        {
            // Only the sideways distance counts, so a tap anywhere on the bird rings some bell.
            // With bells at x -6 and -5, a tap at -5.6 is 0.4 and 0.6 away and rings the first; at
            // equal distance MinBy takes the earlier one.
            player.PlayOneShot(bells.MinBy(bell => MathF.Abs(bell.Place.Position.X - at.X)).Note);
            bird.Begin();
        });
        return bird;
    }

    /// <summary>Nobody can cut off its sound by another stroke.</summary>
    private static Musician AddGong(SceneObject root)
    {
        var player = new SoundPlayer { _track = "Effects" };
        var raccoon = AddMusician(root, "gong", at: (-1.75f, BackRow), "instruments", player, BandMovements.Gong);
        var stroke = root.AddSoundItem("instruments", "band-gong");
        raccoon.SceneObject.Tapped(_ => player.TryToPlay(stroke));
        return raccoon;
    }

    /// <summary>A second touch lets the wind die down.</summary>
    private static Musician AddChimes(SceneObject root)
    {
        var player = new Breeze { _track = "Ambient" };
        // The height lifts the cloud alone, to 0.72 + 2.36 = 3.08; its rug stays at 0.72 and its
        // notes start around 2.92.
        var cloud = AddMusician(root, "chimes", at: (1.75f, BackRow), "instruments", player, BandMovements.Chimes, height: 2.36f);
        var wind = root.AddSoundItem("instruments", "band-chimes");
        cloud.SceneObject.Tapped(_ =>
        {
            // A touch during the fade goes to Play and brings the wind back. Without the check for
            // IsFading it would only ask for another fade.
            if (player.IsPlaying && !player.IsFading)
                player.Fade(0);
            else
                player.Play(wind);
        });
        return cloud;
    }

    /// <summary>
    /// Chatter chooses what is said, and the player says it, so a tap has to ask the player whether
    /// it is busy but let Chatter begin.
    /// </summary>
    private static Musician AddParrot(SceneObject root)
    {
        var player = new LoopedSequencedSoundPlayer { _track = "Voice" };
        var parrot = AddMusician(root, "parrot", at: (5.25f, BackRow), "chatter", player, BandMovements.Parrot(_lines));
        var chatter = parrot.SceneObject.Add(new Chatter
        {
            _player = player,
            _order = root.Add(new UniqueValueRandomizer()),
            _lines = InTurn(root, "chatter", _lines).Get(),
        });
        parrot.SceneObject.Add(new MusicDucker());
        parrot.SceneObject.Tapped(_ => BeginOrStop(player, chatter.Begin));
        // Unlike a tap on the parrot, the button calls Begin even while the parrot speaks, so that
        // a change of language is heard at once instead of silencing it.
        root.Add("Hud", new Canvas()).AddLanguageButton(Alignment.BottomRight, (-116, 106)).Clicked.Add(chatter.Begin);
        return parrot;
    }

    /// <summary>Each stroke takes the place of the one before.</summary>
    private static Musician AddDrum(SceneObject root)
    {
        var player = new SoundPlayer { _track = "Effects" };
        var bear = AddMusician(root, "drum", at: (-6, FrontRow), "instruments", player, BandMovements.Drum);
        var strokes = root.AddRandomSoundItem("instruments", _drums);
        bear.SceneObject.Tapped(_ =>
        {
            // One random item over the four drum sounds is made beforehand and played anew by each
            // tap.
            player.Play(strokes);
            bear.Begin();
        });
        return bear;
    }

    /// <summary>A song made of eight pieces, without a gap.</summary>
    private static Musician AddMarimba(SceneObject root)
    {
        var player = new SequencedSoundPlayer { _track = "Music" };
        var octopus = AddMusician(root, "marimba", at: (-2, FrontRow), "music", player, BandMovements.Marimba);
        // The sequence keeps the order of _phrases, so the pieces follow each other from 1 to 8.
        var song = InTurn(root, "music", _phrases);
        octopus.SceneObject.Tapped(_ =>
        {
            player.Play(song);
            octopus.Begin();
        });
        return octopus;
    }

    /// <summary>
    /// A single looped tune: one tap starts it, the next one stops it.
    /// </summary>
    private static Musician AddMusicBox(SceneObject root)
    {
        var player = new LoopedSoundPlayer { _track = "Music" };
        var penguin = AddMusician(root, "music-box", at: (2, FrontRow), "music", player, BandMovements.MusicBox);
        var tune = root.AddSoundItem("music", "band-music-box");
        penguin.SceneObject.Tapped(_ => BeginOrStop(player, () => player.Play(tune)));
        return penguin;
    }

    /// <summary>Three tunes, of which each fades out before the next fades in.</summary>
    private static Musician AddAccordion(SceneObject root)
    {
        var player = new CrossFadingSoundPlayer { _track = "Music", _fadeDuration = 1.2f };
        var fox = AddMusician(root, "accordion", at: (6, FrontRow), "music", player, BandMovements.Accordion);
        var tunes = root.AddSoundItems("music", _tunes);
        // All three tunes are handed over at once. A tap while they play stops the fox and doesn't
        // skip to the next tune.
        fox.SceneObject.Tapped(_ => BeginOrStop(player, () => player.Play(tunes)));
        return fox;
    }

    /// <summary>
    /// The group's name also completes the name of the owl's figure, as in "band-hush-music", so a
    /// new group needs a drawing as well as an entry in the audio kit.
    /// </summary>
    private static void AddOwl(SceneObject root, string hushes, float x)
    {
        var owl = root.Add(Figure($"band-hush-{hushes}"), at: (x, -4.4f)).Ticklish(BandMovements.Hush, "band-hush");
        var dispatcher = owl.Add(new StopSoundGroupDispatcher { _groupId = hushes });
        owl.Tapped(_ => dispatcher.StopSound());
    }

    /// <param name="height">Above the rug.</param>
    private static Musician AddMusician(
        SceneObject root, string instrument, Vector2 at, string group, BaseSoundPlayer player, AnimatorMachine movements, float height = 0)
    {
        root.Add(Figure("band-rug", 1.05f), at).Get<Figure>()!.Show($"rug.{group}");
        // The notes hang under the root and not under the musician, so they don't follow its
        // movements.
        var notes = root.Add("Notes", at: at + (0, 2.2f), MakeNotes());
        var musician = root.Add(Figure($"band-{instrument}"), at: at + (0, height));
        musician.Add(new Animator(movements));
        musician.Add(player);
        musician.Add(new Tickles());
        // The player sits on the same object as the figure, and Musician holds both it and the
        // emitter, which doesn't start by itself.
        return musician.Add(new Musician { _player = player, _notes = notes.Get<ParticleEmitter>()! });
    }

    /// <summary>
    /// With 1.7 notes a second living 1.9 seconds on average, about three are in the air. A note
    /// that lives 2 seconds grows to full size in the first 0.3 and fades during the last 0.5.
    /// </summary>
    private static ParticleEmitter MakeNotes() => new()
    {
        Sprites = [Art("band-note")],
        PlaysAtOnce = false,
        Shape = new BoxShape { Size = (3, 0.4f) },
        Rate = 1.7f,
        Life = (1.6f, 2.2f),
        Size = (0.7f, 1),
        Turn = (-15, 15),
        Spin = (-25, 25),
        Velocity = ((-0.4f, 0.4f), (0.7f, 1.1f)),
        StartColor = Bursts.Motley,
        SizeOverLife = Curve.Through((0, 0), (0.15f, 1), (1, 1)),
        ColorOverLife = new Gradient { Alphas = [(0, 1), (0.75f, 1), (1, 0)] },
    };

    /// <summary>
    /// Puts every sound into the same group and keeps the order of the array.
    /// </summary>
    private static SequenceSoundItems InTurn(SceneObject root, string group, string[] sounds) =>
        root.AddSoundSequence([.. sounds.Select(sound => new SequenceSoundItem(group, sound))]);

    /// <summary>
    /// The player is asked at the moment of the tap. While it plays, begin isn't called, so
    /// starting afresh takes a second tap.
    /// </summary>
    private static void BeginOrStop(BaseSoundPlayer player, Action begin)
    {
        if (player.IsPlaying)
            player.Stop();
        else
            begin();
    }
}
