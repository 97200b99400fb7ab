/*
 * Assembles the penguin island and wires its parts together. Make builds the four places first,
 * because both the island and the band need them, then adds penguins, band, taps and finally the
 * sleeping giant with his feast. The band is the hub: the game starts and ends it, a tap on a
 * place asks it to invite a penguin, and its events for a finished concert and the finale set off
 * confetti, stars and the giant's waking. The helpers find their targets by child name or
 * component type, so the root must be complete before they run.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>An iceberg with four penguins, a place for each of them, and a giant who sleeps until their concert is over.</summary>
internal static class PenguinIsland
{
    /// <summary>
    /// Height of the ice on which the penguins start; the left edge and the right edge below bound
    /// that stretch.
    /// </summary>
    private const float Ground = 0.8f;
    private const float GroundLeft = -6.4f;
    private const float GroundRight = 0;

    /// <summary>
    /// Ledges grow downwards from their top, so a change here does not move the surface on which
    /// things land.
    /// </summary>
    private const float LedgeThickness = 0.3f;

    /// <summary>Where the ice carries what falls on it.</summary>
    private static readonly (float Left, float Right, float Top)[] _ledges =
        [(GroundLeft, GroundRight, Ground), (GroundRight, 2.7f, 1.6f), (2.8f, 5.7f, 2.6f), (2.9f, 5.9f, 0.45f)];

    /// <summary>
    /// The giant uses the same hoot as a small penguin; the low pitch makes it deep and slow.
    /// </summary>
    private const float GiantPitch = 0.55f;
    private const float GiantDepth = 0.1f;

    // Where the giant answers a finger, from near to far.
    private static readonly Rect _giantsBubble = Rect.Between((-3.3f, 2.3f), (-1.95f, 3.7f));
    private static readonly Rect _giantsHat = Rect.Between((-4.4f, 4.1f), (-0.7f, 5.9f));
    /// <summary>
    /// The bubble's area lies wholly within this one, and the hat's overlaps it between heights 4.1
    /// and 4.2.
    /// </summary>
    private static readonly Rect _giantsBody = Rect.Between((-5, 0.8f), (-0.8f, 4.2f));

    /// <summary>Seconds from one burst of stars to the next, over another place.</summary>
    private const float BurstSeconds = 0.5f;

    /// <summary>From where confetti falls.</summary>
    private static readonly Vector2 _sky = (2.5f, 8.8f);

    /// <summary>Where the penguins stand at first.</summary>
    private static readonly float[] _spots = [-5.8f, -4.66f, -3.52f, -2.38f];

    /// <summary>
    /// Whole numbers of rounds bring flag and bobble back to their start when the loop closes. As
    /// the counts differ, 6 and 5, they drift apart in between.
    /// </summary>
    private static readonly Clip _lives = new("lives", 8,
        Turn("flag", ToAndFro(8, 6, -4, 4)),
        Turn("bobble", ToAndFro(8, 5, -7, 7)))
    { Loops = true };

    public static SceneObject Make()
    {
        // Later code relies on indexes into this array: the positions below are given by index,
        // and the band takes its places and tunes in this order.
        SceneObject[] places = [PenguinPlaces.MakeDrum(), PenguinPlaces.MakeSofa(), PenguinPlaces.MakeBath(), PenguinPlaces.MakeSwing()];
        var root = PlayIsland.Make("island-penguins",
            view: new IslandView { Ground = Ground, GroundLeft = GroundLeft, GroundRight = GroundRight, Post = (5.75f, -0.1f) },
            life: _lives,
            landmark: static () => Content.Figure(IslandPenguin.All[0].Drawing),
            things:
            [
                (places[0], (-0.86f, 1.6f)),
                (places[1], (1.38f, 1.92f)),
                (places[2], (4.36f, 0.65f)),
                (places[3], (4.24f, 3)),
            ]);
        // The penguins are added before the band is made, since the band keeps references to them.
        var band = AddBand(root, AddPenguins(root), places);
        AnswerTaps(root, band);
        AddFeast(root, band);
        return root;
    }

    /// <summary>They stand in another order on each trip.</summary>
    private static PenguinDrag[] AddPenguins(SceneObject root)
    {
        var (playground, ground) = (root.Child("Playground")!, root.Child("Ground")!);
        // Collected before the ledges are added under the same ground. The other way round, the
        // ledges would be counted among the walls too.
        Collider[] walls = [.. ground.GetAllBelow<Collider>(Search.All)];
        // Shuffle gets a copy of the shared array below, so IslandPenguin.All keeps its order,
        // which the landmark needs for its first entry. Feet are 0.9 below the middle, so a
        // penguin is placed at 0.8 + 0.9 = 1.7 to stand on the ground.
        Collider[] ledges = [.. _ledges.Select(ledge => AddLedge(ground, ledge.Left, ledge.Right, ledge.Top))];
        return
        [
            .. IslandPenguin.All.ToArray().Shuffle().Select((penguin, i) =>
                playground.Add(penguin.Make(walls, ledges), at: (_spots[i], Ground + IslandPenguin.Foot)).Get<PenguinDrag>()!),
        ];
    }

    /// <summary>
    /// The second ledge, from 0 to 2.7 with its top at 1.6, becomes a box of 2.7 by 0.3 around
    /// (1.35, 1.45).
    /// </summary>
    private static Collider AddLedge(SceneObject ground, float left, float right, float top) =>
        ground.Add("Ledge", at: ((left + right) / 2, top - LedgeThickness / 2), new BoxCollider { Size = (right - left, LedgeThickness) })
            .Get<Collider>()!;

    private static PenguinBand AddBand(SceneObject root, PenguinDrag[] penguins, SceneObject[] places)
    {
        // Places and tunes come from the same array, so equal indexes belong together.
        var band = new PenguinBand
        {
            _penguins = penguins,
            _places = [.. places.Select(static place => place.GetBelow<PenguinDrop>(Search.All)!)],
            _tunes = [.. places.Select(static place => place.Get<SoundSource>()!)],
            _seaMusic = root.GetBelow<IslandMusicPlayer>(Search.All)!,
        };
        var game = new IslandGame
        {
            _island = root.Get<Island>()!,
            _pieces =
            [
                .. penguins.Select(static penguin => penguin.Get<Collider>()!),
                .. penguins.Select(static penguin => penguin.Get<Body>()!),
                .. band._places.Select(static place => place.Get<Collider>()!),
            ],
        };
        game._onBegin.Add(band.Begin);
        game._onEnd.Add(band.End);
        root.Add(band);
        root.Add(game);
        return band;
    }

    private static void AnswerTaps(SceneObject root, PenguinBand band)
    {
        foreach (var place in band._places)
        {
            // The position is read when a penguin drops in, not now.
            place._onDropIn.Add(() => root.BurstStars(place.Transform.Position));
            // The back alone, for whoever sits before it answers a finger itself.
            place.SceneObject.GetAbove<Figure>()!.Part("back").Add(new TouchReaction
            {
                _sound = Content.Sound("planks-knock"),
                _reaction = () => band.Invite(place),
            });
        }
    }

    private static void AddFeast(SceneObject root, PenguinBand band)
    {
        // This has to find the island's own picture, for the places and penguins are figures as
        // well and only the island's has the bubble.
        var picture = root.GetBelow<Figure>(Search.All)!;
        var bubble = picture.Part("bubble");
        var voice = new SoundSource { Clip = Content.Sound("penguin-hoot"), Pitch = GiantPitch };
        var giant = new SleepingGiant { _face = picture, _voice = voice, _sneeze = Content.Sound("penguins-sneeze") };
        var confetti = PlayIsland.AddConfetti(root, at: _sky);
        var snore = new SnoreBubble { _band = band, _giant = giant };
        bubble.Add(snore);
        // The two actions run in this order: the giant stirs, then the bubble pops.
        AddTouch(root, _giantsBubble, giant.Stir + (Action)snore.Pop, "bubble-pop");
        AddTouch(root, _giantsHat, giant.Stir);
        AddTouch(root, _giantsBody, giant.Stir);
        root.Add(voice);
        root.Add(giant);
        root.Add(new PenguinHintProvider { _band = band, _giant = giant });
        // Kept alive by the handler below, so it counts for as long as this island exists. Odd
        // concerts (1, 3, 5) bring confetti, even ones stars over the places.
        var concerts = 0;
        band._onComplete.Add(() =>
        {
            Content.Sound("penguins-cheer").PlayOnce();
            if (++concerts % 2 == 1)
                confetti.Play();
            else
                BurstOverPlaces(root, band);
        });
        band._onFinale.Add(() =>
        {
            Content.Sound("penguins-burst").PlayOnce();
            root.BurstStars(bubble.Transform.Position);
            giant.WakeUp();
        });
        // The giant is put back to sleep when the island closes, so the next visit does not find
        // him awake.
        root.Get<Island>()!.onClose.Add(giant.FallAsleep);
    }

    /// <summary>Adds an area that answers a finger, behind all that is played with.</summary>
    private static void AddTouch(SceneObject root, Rect area, Action answer, string? sound = null)
    {
        var playground = root.Child("Playground")!;
        playground.Add("Giant", at: new Vector3(area.Center.X, area.Center.Y, GiantDepth),
            new BoxCollider { Size = area.Size, IsTrigger = true },
            new TouchReaction { _reaction = answer, _sound = sound == null ? null : Content.Sound(sound) });
    }

    private static void BurstOverPlaces(SceneObject root, PenguinBand band)
    {
        // Goes round the places twice: with four, eight bursts from 0 to 3.5 seconds, and burst 5
        // is over place 1 at 2.5 seconds. The local inside the loop gives each delayed burst its
        // own place.
        for (var i = 0; i < 2 * band._places.Length; i++)
        {
            var place = band._places[i % band._places.Length].Transform;
            band.Timeout(i * BurstSeconds, () => root.BurstStars(place.Position + (0, 1.4f, 0)));
        }
    }
}
