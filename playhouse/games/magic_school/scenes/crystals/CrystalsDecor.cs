/*
 * Furnishes the cave with a lantern, clusters of crystals, stars and the mole. AddTo builds them
 * in that order and hands back the mole with an action that makes the clusters dance, so that the
 * caller decides when they celebrate. The clips are shared and address parts by name, so a part
 * that is renamed in a drawing must be renamed in its clips too.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>The mole, the lantern and the crystals that grow in the cave. They answer a touch.</summary>
internal static class CrystalsDecor
{
    /// <summary>
    /// The shards start one after the other, the second 0.04 seconds late, and are back at rest by
    /// 0.7, before the clip ends at 0.9.
    /// </summary>
    private static readonly Clip _chime = new("chime", 0.9f,
        Clip.Turn("shard-1", (0, 0), (0.08f, 8), (0.24f, -6), (0.4f, 4), (0.6f, 0)),
        Clip.Turn("shard-2", (0.04f, 0), (0.14f, -8), (0.3f, 6), (0.48f, -4), (0.7f, 0)),
        Clip.Scale("shard-3", (0, 1), (0.08f, 1.08f, 0.94f), (0.22f, 0.95f, 1.07f), (0.4f, 1)));

    /// <summary>Goes with the cheers of the mole.</summary>
    private static readonly Clip _dance = new("dance", 3.4f,
        Clip.Turn("shard-1", [(0, 0), .. Clip.ToAndFro(3, 9, -9, 9, at: 0.2f), (3.4f, 0)]),
        Clip.Turn("shard-2", [(0, 0), .. Clip.ToAndFro(3, 9, 9, -9, at: 0.2f), (3.4f, 0)]),
        Clip.Scale("shard-3", [(0, 1), .. Clip.ToAndFro(3, 9, (1.05f, 0.95f), (0.96f, 1.1f), at: 0.2f), (3.4f, 1)]));

    /// <summary>
    /// Moves only the third shard, and by 3 percent at most, far less than the chime does.
    /// </summary>
    private static readonly Clip _glint = new("glint", 0.5f, Clip.Scale("shard-3", (0, 1), (0.2f, 1.03f), (0.5f, 1)));

    /// <summary>
    /// Flame and glow swell together while the lamp sways. The glow settles last, at 1.2 of 1.3
    /// seconds.
    /// </summary>
    private static readonly Clip _flare = new("flare", 1.3f,
        Clip.Scale("flame", (0, 1), (0.08f, 1.25f, 1.35f), (0.25f, 0.9f, 0.95f), (0.4f, 1.12f, 1.2f), (0.7f, 1)),
        Clip.Scale("glow", (0, 1), (0.1f, 1.35f), (0.3f, 1.1f), (0.45f, 1.25f), (1.2f, 1)),
        Clip.Turn("lamp", (0, 0), (0.15f, 7), (0.4f, -5), (0.7f, 3), (1, 0)));

    /// <summary>
    /// Begins and ends at scale 1, so that it joins the lantern's resting pose without a jump.
    /// </summary>
    private static readonly Clip _flicker = new("flicker", 0.9f,
        Clip.Scale("flame", (0, 1), (0.15f, 0.92f, 1.1f), (0.35f, 1.05f, 0.93f), (0.6f, 0.96f, 1.05f), (0.9f, 1)),
        Clip.Scale("glow", (0, 1), (0.2f, 1.05f), (0.5f, 0.97f), (0.9f, 1)));

    /// <summary>
    /// Size scales drawing and collider alike: the pink cluster's touch area of 2 by 1.9 becomes
    /// about 1.56 by 1.48.
    /// </summary>
    private static readonly (string Crystals, Vector2 At, float Size, string Chime)[] _clusters =
    [
        ("pink", (-2.72f, 1.55f), 0.78f, "chime-low"),
        ("mint", (5.35f, 1.5f), 0.8f, "chime-middle"),
        ("blue", (5.75f, -5.2f), 0.8f, "chime-high"),
    ];

    private static readonly Vector2 _lantern = (9.75f, 1.35f);

    private static readonly Vector2[] _stars = [(-8.9f, 2.5f), (-4.6f, 2.2f), (-2, 0.6f), (4.6f, 0.7f), (4.4f, -4.2f), (9.8f, -1.9f)];

    /// <returns>The mole, and how the crystals that grow there celebrate with it.</returns>
    public static (CaveMole Mole, Action Dance) AddTo(SceneObject room)
    {
        AddLantern(room);
        var clusters = new List<SceneObject>();
        foreach (var (crystals, at, size, chime) in _clusters)
        {
            var cluster = room.Add(CrystalsRoom.Figure($"cluster-{crystals}", size: (2, 1.9f)), at: at);
            cluster.Transform.Scale = Vector3.One * size;
            // The dance later asks each object in this list for its ClipPlayer without a check for
            // null, so every cluster must carry one.
            clusters.Add(cluster.WithTouchReaction(_chime, $"{CrystalsRoom.Pack}/{chime}", _glint));
        }
        AddStars(room);
        // The action holds the list, not a single cluster, so one call starts the dance on all of
        // them. The lantern and the stars take no part.
        return (CaveMole.AddTo(room), () => clusters.ForEach(cluster => cluster.Get<ClipPlayer>()!.Play(_dance)));
    }

    private static void AddLantern(SceneObject room)
    {
        var lantern = room.Add(CrystalsRoom.Figure("lantern", size: (1.5f, 2.1f)), at: _lantern);
        // The name must stay "glow", since _flare and _flicker scale the part of that name. Order
        // -1 puts it behind pictures of order 0.
        lantern.Add("glow", at: (0, 0.7f), new SpriteRenderer { Sprite = CrystalsRoom.Art("glow"), Order = -1 });
        lantern.WithTouchReaction(_flare, $"{CrystalsRoom.Pack}/lamp-flickers", _flicker);
    }

    private static void AddStars(SceneObject room)
    {
        var stars = room.Add("Stars");
        // The spread runs AddStar for each position at once, so the stars exist before the
        // component that holds them is added.
        stars.Add(new CrystalStars { _stars = [.. _stars.Select(AddStar)] });

        Transform AddStar(Vector2 at)
        {
            var star = stars.Add("Star", at: at);
            // The half size sits on a child, which leaves the scale of the star's own transform
            // free.
            star.Add("Picture", new SpriteRenderer { Sprite = Content.Art("twinkle"), Order = 5 }).Transform.Scale = Vector3.One * 0.5f;
            return star.Transform;
        }
    }
}
