/*
 * Builds the dressing room and holds the hero's place and size in it, though the hero itself
 * belongs to the scene and is not made here. Make adds the cabinet before the celebration and the
 * hints, as both need its rings, and the bulbs and the chameleon before the celebration that uses
 * them. Play lets others, such as the cabinet's rows, sound the room's effects without a reference
 * to it.
 */
using Playhouse.Gameplay;
using Playhouse.Games.MagicSchool;

namespace Playhouse.Games.Dressing;

/// <summary>Behind the stage, the picked hero stands on a round platform beside a cabinet with all clothes.</summary>
internal static class DressingRoom
{
    private const string Sounds = "Dressing room's sounds";

    public static IReadOnlyList<string> ArtFolders =>
        ["dressing/room", PhotoCamera.ArtFolder, "shared/particles", "shared/hand", "shared/buttons"];

    /// <summary>Where the hero's feet stand.</summary>
    public static Vector3 HeroPlace { get; } = (-5.4f, -4.95f);

    /// <summary>
    /// The cabinet takes X alone as the scale of worn clothes, which fits only while X and Y are
    /// equal.
    /// </summary>
    public static Vector3 HeroSize { get; } = (1.1f, 1.1f, 1);

    public static SceneObject Make()
    {
        var room = new SceneObject("Dressing room");
        room.Add("Wall", new SpriteRenderer { Sprite = Content.Art("dressing-wall"), Order = SortingOrders.Backdrop });
        room.AddSounds(Sounds, DressingGame.Pack, "rings-spin", "row-turns", "cloth-up", "cloth-back", "cloth-on", "cloth-falls");
        var bulbs = Bulbs.AddTo(room);
        var chameleon = Chameleon.AddTo(room);
        HatBox.AddTo(room);
        PhotoCamera.AddTo(room);
        AddTouchOfHero(room);
        var rings = ClothCabinet.AddTo(room);
        room.Add("Celebration",
            new DressingRoomIntro { _rings = rings, _bulbs = bulbs },
            new DressingCelebration { _bulbs = bulbs, _chameleon = chameleon });
        DressingHints.AddTo(room, rings);
        return room;
    }

    /// <summary>
    /// The set is looked up by name at each call; if none is found, nothing plays and nothing
    /// fails.
    /// </summary>
    public static void Play(string sound) => SoundSet.Find(Sounds)?.Play(sound);

    /// <summary>Below its clothes, which can be taken off.</summary>
    private static void AddTouchOfHero(SceneObject room)
    {
        var clicked = new SetHeroClickedSignalDispatcher();
        // The offset is half the height, so the area begins at the feet and not around them: from
        // y = -4.95 up to 1.85.
        room.Add("Touch of the hero", at: HeroPlace,
            new SortingGroup { Order = SortingOrders.Shadows },
            new BoxCollider { Size = (4, 6.8f), Offset = (0, 3.4f) },
            clicked).OnTap(_ => clicked.Dispatch());
    }
}
