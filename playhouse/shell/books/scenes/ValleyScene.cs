using Playhouse.Gameplay;
using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>A valley with eight nests, and with books that tell of whoever hatches there.</summary>
internal sealed class ValleyScene : SceneDefinition
{
    /// <summary>The scale of what stands in the valley, on a wide screen.</summary>
    private const float IslandScale = 1.1f;

    /// <summary>Seconds without a touch before the hand shows a book. There is much to look at.</summary>
    private const float HintPause = 5;

    private static readonly DinoFriend
        _brahio = new("brahio", X: 120, Y: 664, Size: 0.37f, Shell: (0, 92), Rhythm: 6.2f,
            (DinoAnimations.Hums, "brahio-hum"), (DinoAnimations.LooksBack, "brahio-laugh")),
        _stego = new("stego", X: 172, Y: 1000, Size: 0.43f, Shell: (132, 34), Rhythm: 5.7f,
            (DinoAnimations.RipplesPlates, "stego-plates"), (DinoAnimations.Marches, "stego-steps")),
        _igua = new("igua", X: 808, Y: 672, Size: 0.38f, Shell: (30, 92), Rhythm: 5.2f,
            (DinoAnimations.Paints, "igua-laugh"), (DinoAnimations.TossesHat, "igua-hm")),
        _ovi = new("ovi", X: 746, Y: 1012, Size: 0.4f, Shell: (-114, 34), Rhythm: 4.5f,
            (DinoAnimations.Fans, "ovi-cluck"), (DinoAnimations.Flaps, "ovi-giggle"))
        {
            PutAway = "drops",
        },
        _velo = new("velo", X: 1102, Y: 672, Size: 0.42f, Shell: (34, 84), Rhythm: 4.1f,
            (DinoAnimations.Races, "velo-zoom"), (DinoAnimations.Squats, "velo-hup"))
        {
            PutAway = "blanket",
        },
        _plezio = new("plezio", X: 1085, Y: 975, Size: 0.38f, Shell: (62, 78), Rhythm: 5,
            (DinoAnimations.Splashes, "plezio-gurgle"), (DinoAnimations.Claps, "glug"))
        {
            Swims = true,
        },
        _pahi = new("pahi", X: 1772, Y: 664, Size: 0.44f, Shell: (20, 92), Rhythm: 4.8f,
            (DinoAnimations.Knocks, "pahi-knock"), (DinoAnimations.Laughs, "pahi-laugh")),
        _comp = new("comp", X: 1772, Y: 1000, Size: 0.54f, Shell: (-118, 30), Rhythm: 3.8f,
            (DinoAnimations.Jumps, "comp-giggle"), (DinoAnimations.Yawns, "comp-yawn"), (DinoAnimations.FeelsItsTail, "tail-tickles"));

    /// <summary>The books in which dinosaurs are helped. Each stands on a stone, so many pixels from the left edge.</summary>
    public static (int Id, MiniGamesType Type, float X)[] Books =>
    [
        (ShippedBooks.TheEggThatRolledAway, MiniGamesType.DinoOviraptor, X: 466),
        (ShippedBooks.CompCantSleep, MiniGamesType.DinoKompsognat, X: 1440),
    ];

    protected override string Pack => "valley";

    protected override IReadOnlyList<string> ArtFolders => ["valley", "shared/particles"];

    /// <summary>The point of the valley that lies at this pixel of the picture.</summary>
    public static Vector2 At(float x, float y) => Backdrops.PointAt((x, y)) / IslandScale;

    /// <summary>The sorting order at this height: what stands nearer lies over what is farther away.</summary>
    public static int OrderAt(float y) => (int)(y / 10);

    /// <summary>The size at this height: what is farther away is smaller.</summary>
    public static float SizeAt(float y) => 0.58f + 0.00042f * y;

    protected override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera());
        root.AddBackdrop("valley-backdrop");
        var music = root.AddMusic("Music", "valley");
        music.PlayOnEnable = true;
        music.SceneObject.Add(new AudioController());
        ValleyDecor.AddFarAway(root);

        var island = root.Add("Island");
        island.Add(new DinoIslandAspectController { targetTransform = island.Transform });
        island.Add(new DinosaurusController
        {
            _brahio = _brahio.AddTo(island),
            _ovirap = _ovi.AddTo(island),
            _plezio = _plezio.AddTo(island),
            _iguano = _igua.AddTo(island),
            _stego = _stego.AddTo(island),
            _comp = _comp.AddTo(island),
            _velo = _velo.AddTo(island),
            _pahi = _pahi.AddTo(island),
        });
        ValleyDecor.AddAround(island);
        var books = island.AddBooks(Books);

        var hint = root.Add("Hint").Add(new BookHints { _hand = root.AddHand(), _store = books, _newcomerPause = HintPause });
        root.Add("Hatchery", new Hatchery
        {
            // Once it is clear who lives here.
            HookOrder = 1,
            _friends = [.. island.GetAllBelow<Hatching>()],
            _narrator = root.AddNarrator("valley", (SpeechType.IntroductionStart, ["say-valley"]), (SpeechType.Ending, ["say-hatched"])),
            _hint = hint,
        });
        FairButton.AddTo(root.Add(BookWindows.MakeFrame()));
    }
}
