/*
 * Builds a scene of eight musicians in two rows, with three owls in front of them. Build loads the
 * sounds as three named groups, sets the stage, makes the musicians and only then the owls and the
 * Encore, which both need the finished band. AddMusician makes what all musicians share; the
 * method for each instrument picks the sound player and decides what a tap does. A group's name
 * ties everything together: the kit, the musician's sounds, the look of the rug and the owl that
 * stops them.
 */
using Director.Trials.Band;
using Playhouse.Gameplay;
using Playhouse.Shell;
using Stage;

namespace Director.Trials;

/// <summary>
/// A band that plays each instrument with another kind of sound player. An owl hushes all who stand on rugs of its color, and the parrot
/// speaks the language of the button.
/// </summary>
internal sealed class SoundsTrial : Trial
{
    /// <summary>
    /// Heights of the rugs, not of the figures: the notes rise from 2.9 above a rug, so at 3.62 in
    /// the back row, and a figure may be lifted by its own height.
    /// </summary>
    private const float BackRow = 0.72f;
    private const float FrontRow = -2.92f;

    /// <summary>
    /// AddKeyboard matches these to the keys by position, so the order here has to follow the
    /// numbers of the figure's parts.
    /// </summary>
    private static readonly string[] _bells = ["band-bell-1", "band-bell-2", "band-bell-3", "band-bell-4", "band-bell-5"];
    private static readonly string[] _drums = ["band-drum-1", "band-drum-2", "band-drum-3", "band-drum-4"];
    /// <summary>
    /// Played in this order as one song, so the numbers from 1 to 8 are also the order of its
    /// pieces.
    /// </summary>
    private static readonly string[] _phrases = [.. Enumerable.Range(1, 8).Select(i => $"band-marimba-{i}")];
    private static readonly string[] _bars = [.. Enumerable.Range(1, 8).Select(i => $"band-bar-{i}")];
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
        // The names of these groups are used again for sound items, musicians, rugs and owls. To
        // rename one, change it in all those places, or its sounds and its owl no longer find each
        // other.
        root.AddAudioKit(
            ("instruments", [.. _drums, .. _bells, "band-gong", "band-gong-stroke", "band-chimes"]),
            ("music", [.. _phrases, .. _bars, .. _tunes, "band-music-box", "band-ripple", "band-twirl", "band-trill"]),
            ("chatter", [.. _lines, "band-squawk"]));
        root.Add("Camera", new Camera());
        AddStage(root);

        Musician[] band =
        [
            AddBells(root), AddGong(root), AddChimes(root), AddParrot(root),
            AddDrum(root), AddMarimba(root), AddMusicBox(root), AddAccordion(root),
        ];
        // What an owl hushes must be spelled like the group of its musicians, since the rugs to
        // light up are found by comparing the two.
        AddOwl(root, band, hushes: "instruments", x: -2.4f);
        AddOwl(root, band, hushes: "music", x: 0);
        AddOwl(root, band, hushes: "chatter", x: 2.4f);

        root.Add(new Encore { _hand = root.AddHand(), _band = band });
    }

    private static void AddStage(SceneObject root)
    {
        var stage = root.AddBackdrop("band-stage");
        foreach (var side in (string[])["left", "right"])
        {
            var curtain = stage.Part($"curtain-{side}");
            // Only below the corner of the home button.
            curtain.Add(new BoxCollider { IsTrigger = true, Size = (2.6f, 4.8f) });
            curtain.WithTouchReaction(BandMovements.Billow, "swish");
        }
        // The backdrop has to have parts from tassel-1 to tassel-6.
        for (var i = 1; i <= 6; i++)
            stage.Part($"tassel-{i}").WithTouchReaction(BandMovements.Dangle, "bell");
    }

    /// <summary>Its notes ring on over each other.</summary>
    private static Musician AddBells(SceneObject root)
    {
        var player = new SoundPlayer { _track = "Effects" };
        var bird = AddMusician(root, "bells", at: (-5.25f, BackRow), "instruments", player, BandMovements.Bells);
        // The keys sound through the bird's own player, and each one also begins the musician. The
        // marimba's bars do neither, as there the player is kept for the song.
        var bells = AddKeyboard(bird, "bell", _bells, bell =>
        {
            player.PlayOneShot(bell);
            bird.Begin();
        });
        // What Press returns doesn't matter here, because a tap beside the bells has nothing else
        // to do. A drag sounds the bells that it crosses.
        bird.SceneObject.OnTap(at => bells.Press(at)).OnDrag(bells.Cross);
        return bird;
    }

    /// <summary>Nobody can cut off its sound by another stroke.</summary>
    private static Musician AddGong(SceneObject root)
    {
        var player = new SoundPlayer { _track = "Effects" };
        var raccoon = AddMusician(root, "gong", at: (-1.75f, BackRow), "instruments", player, BandMovements.Gong);
        var ring = root.AddSoundItem("instruments", "band-gong");
        var stroke = root.AddSoundItem("instruments", "band-gong-stroke");
        raccoon.SceneObject.OnTap(_ =>
        {
            // The long ring is only tried, so a stroke that comes while it sounds leaves it alone.
            // The short stroke is a one-shot of the raccoon and answers each tap.
            player.TryToPlay(ring);
            raccoon.PlayOneShot(stroke);
        });
        return raccoon;
    }

    /// <summary>A second touch lets the wind die down, and a third one blow again.</summary>
    private static Musician AddChimes(SceneObject root)
    {
        var player = new Breeze { _track = "Ambient" };
        // The cloud floats at 0.72 + 2.36 = 3.08, while its rug stays down in the row with the
        // others.
        var cloud = AddMusician(root, "chimes", at: (1.75f, BackRow), "instruments", player, BandMovements.Chimes, height: 2.36f);
        var wind = root.AddSoundItem("instruments", "band-chimes");
        cloud.SceneObject.OnTap(_ =>
        {
            // A wind that is already fading counts as gone. Without the second condition, a tap
            // during the fade would only fade it again instead of letting it blow anew.
            if (player.IsPlaying && !player.IsFading)
            {
                player.Fade(0);
                return;
            }
            player.Play(wind);
            cloud.Begin();
            // Untouched, the wind dies down after 18 seconds. Each new start counts them afresh.
            EndLater(player, () => player.Fade(0), seconds: 18);
        });
        return cloud;
    }

    /// <summary>
    /// Taps go through Performance: the first one begins the chatter, and those that come while the
    /// parrot speaks add a squawk. Its movements and its Chatter get the same lines, so a line has
    /// to be added to the shared array and not to one of them.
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
        parrot.SceneObject.OnTap(Performance(parrot, "band-squawk", chatter.Begin));
        // The button calls Begin directly and not through Performance, so the parrot starts anew
        // even in the middle of a line, where a tap would only make it squawk.
        root.Add("Hud", new Canvas()).AddLanguageButton(Alignment.BottomRight, (-116, 106)).Clicked.Add(chatter.Begin);
        return parrot;
    }

    /// <summary>Each stroke takes the place of the one before.</summary>
    private static Musician AddDrum(SceneObject root)
    {
        var player = new SoundPlayer { _track = "Effects" };
        var bear = AddMusician(root, "drum", at: (-6, FrontRow), "instruments", player, BandMovements.Drum);
        var strokes = root.AddRandomSoundItem("instruments", _drums);
        bear.SceneObject.OnTap(_ =>
        {
            // Play rather than PlayOneShot, since a one-shot would ring on under the next stroke
            // as the bells do.
            player.Play(strokes);
            bear.Begin();
        });
        return bear;
    }

    /// <summary>A song made of eight pieces, without a gap. Its bars sound by themselves too.</summary>
    private static Musician AddMarimba(SceneObject root)
    {
        var player = new SequencedSoundPlayer { _track = "Music" };
        var octopus = AddMusician(root, "marimba", at: (-2, FrontRow), "music", player, BandMovements.Marimba);
        var song = InTurn(root, "music", _phrases);
        // Made once and kept, because each call of Performance adds a dispatcher and a sound item
        // to the octopus. Calling it within the tap would pile them up.
        var perform = Performance(octopus, "band-ripple", () => player.Play(song));
        // The bars are one-shots of the octopus and leave the song's player alone, so a child can
        // play along with the song.
        var bars = AddKeyboard(octopus, "bar", _bars, octopus.PlayOneShot);
        bars._reach = 0.8f;
        octopus.SceneObject.OnTap(at =>
        {
            // Press tells whether a bar was hit. A tap on a bar sounds just that bar; one anywhere
            // else on the octopus starts the song or, while it plays, adds a ripple.
            if (!bars.Press(at))
                perform(at);
        }).OnDrag(bars.Cross);
        return octopus;
    }

    /// <summary>
    /// The tune loops and would not end by itself, so a delay stops it after 28.8 seconds. Touches
    /// in between only add a twirl and don't put off the end.
    /// </summary>
    private static Musician AddMusicBox(SceneObject root)
    {
        var player = new LoopedSoundPlayer { _track = "Music" };
        var penguin = AddMusician(root, "music-box", at: (2, FrontRow), "music", player, BandMovements.MusicBox);
        var tune = root.AddSoundItem("music", "band-music-box");
        penguin.SceneObject.OnTap(Performance(penguin, "band-twirl", () =>
        {
            player.Play(tune);
            EndLater(player, player.Stop, seconds: 28.8f);
        }));
        return penguin;
    }

    /// <summary>Three tunes, of which each fades out before the next fades in.</summary>
    private static Musician AddAccordion(SceneObject root)
    {
        var player = new CrossFadingSoundPlayer { _track = "Music", _fadeDuration = 1.2f };
        var fox = AddMusician(root, "accordion", at: (6, FrontRow), "music", player, BandMovements.Accordion);
        var tunes = root.AddSoundItems("music", _tunes);
        fox.SceneObject.OnTap(Performance(fox, "band-trill", () => player.Play(tunes)));
        return fox;
    }

    /// <summary>
    /// A tap stops the sounds of one group and lights up the rugs of all its musicians, whether
    /// they were playing or not, to show whom the owl means.
    /// </summary>
    private static void AddOwl(SceneObject root, Musician[] band, string hushes, float x)
    {
        var owl = root.Add(Figure($"band-hush-{hushes}"), at: (x, -4.4f)).WithTouchReaction(BandMovements.Hush, "band-hush");
        var dispatcher = owl.Add(new StopSoundGroupDispatcher { _groupId = hushes });
        // Collected once while the scene is built, so a musician who isn't in the band by then
        // would not have a rug that lights up.
        var rugs = band.Where(musician => musician._group == hushes).Select(musician => musician._rug).ToArray();
        owl.OnTap(_ =>
        {
            dispatcher.StopSound();
            foreach (var rug in rugs)
                rug.Play(BandMovements.LightUp);
        });
    }

    /// <param name="height">Above the rug.</param>
    private static Musician AddMusician(
        SceneObject root, string instrument, Vector2 at, string group, BaseSoundPlayer player, AnimatorMachine movements, float height = 0)
    {
        var rug = root.Add(Figure("band-rug", 1.05f), at);
        // The figure of the rug has a look for each group, such as rug.music for the marimba, the
        // music box and the accordion.
        rug.Get<Figure>()!.Show($"rug.{group}");
        var notes = root.Add("Notes", at: at + (0, 2.9f), MakeNotes());
        var musician = root.Add(Figure($"band-{instrument}"), at: at + (0, height));
        musician.Add(new Animator(movements));
        musician.Add(player);
        musician.Add(new TouchReaction());
        // Added last, when the animator, the instrument's player and the touch reaction are
        // already on the same object. Flourishes get a second player on the Effects track, apart
        // from the one that carries the performance.
        return musician.Add(new Musician
        {
            _player = player,
            _group = group,
            _flourishes = musician.Add(new SoundPlayer { _track = "Effects" }),
            _notes = notes.Get<ParticleEmitter>()!,
            _rug = rug.Add(new ClipPlayer()),
        });
    }

    /// <summary>
    /// Each musician needs an emitter of its own, so this makes a new one at each call. With a rate
    /// of 1.7 and a life of 1.3, about two notes are in the air at a time (1.7 × 1.3 ≈ 2.2), below
    /// the limit of 4.
    /// </summary>
    private static ParticleEmitter MakeNotes() => new()
    {
        Sprites = [Art("band-note")],
        PlayOnEnable = false,
        Order = SortingOrders.Bursts - 1,
        Shape = new ConeShape { Opening = 130, Width = 2.4f },
        Rate = 1.7f,
        // A quick finger would make a crowd of them.
        MaxCount = 4,
        Life = 1.3f,
        Speed = (0.8f, 1),
        Size = (0.8f, 1.1f),
        Turn = (-15, 15),
        Spin = (-25, 25),
        StartColor = Bursts.RandomPartyColors,
        SizeOverLife = Curve.Through((0, 0), (0.15f, 1), (1, 1)),
        ColorOverLife = new Gradient { Alphas = [(0, 1), (0.75f, 1), (1, 0)] },
    };

    /// <summary>
    /// Keeps the order of the array. Each name has to be in the kit of the given group.
    /// </summary>
    private static SequenceSoundItems InTurn(SceneObject root, string group, string[] sounds) =>
        root.AddSoundSequence([.. sounds.Select(sound => new SequenceSoundItem(group, sound))]);

    /// <summary>Unless it is begun anew before.</summary>
    private static void EndLater(BaseSoundPlayer player, Action end, float seconds)
    {
        // Drops the end that was set for an earlier start. If the music box is hushed and begun
        // again at second 10, it would otherwise stop at 28.8 instead of 38.8.
        player.CancelDelays();
        player.Delay(end, seconds);
    }

    /// <param name="part">Its keys are called like this and numbered.</param>
    private static Keyboard AddKeyboard(Musician musician, string part, string[] sounds, Action<SoundItem> play)
    {
        // Sounds count from 0 and parts from 1, so five sounds with the part "bell" become the
        // keys bell-1 to bell-5. The figure needs a part for each sound.
        var (owner, figure) = (musician.SceneObject, musician.Get<Figure>()!);
        return owner.Add(new Keyboard
        {
            _keys =
            [
                .. sounds.Select((sound, i) => (figure.Part($"{part}-{i + 1}").Transform, owner.AddSoundItem(musician._group, sound))),
            ],
            _play = play,
        });
    }

    /// <summary>A touch begins it in place of all others of its group. While it lasts, each touch adds a flourish.</summary>
    private static Action<Vector2> Performance(Musician musician, string flourish, Action begin)
    {
        var others = musician.SceneObject.Add(new StopSoundGroupDispatcher { _groupId = musician._group });
        var sound = musician.SceneObject.AddSoundItem(musician._group, flourish);
        return _ =>
        {
            if (musician._player.IsPlaying)
            {
                musician.PlayOneShot(sound);
                return;
            }
            // Stopping has to come first. The musician belongs to the group too, so the other way
            // round its new performance would be silenced at once.
            others.StopSound();
            begin();
        };
    }
}
