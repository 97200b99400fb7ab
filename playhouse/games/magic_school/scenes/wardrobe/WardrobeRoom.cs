using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>A wardrobe at dusk, in which the raccoon is dressed from three rows of clothes. It stays as it is dressed.</summary>
internal static class WardrobeRoom
{
    public const string Pack = "magic_wardrobe";

    /// <summary>Where the raccoon's feet stand, on the carpet.</summary>
    public static Vector3 HeroPlace { get; } = (-5.4f, -4.75f);

    public static Vector3 HeroSize { get; } = (1.42f, 1.42f, 1);

    public static IReadOnlyList<string> ArtFolders => [Pack, ClothDrawings.SchoolOutfitsFolder];

    public static SceneObject Make()
    {
        var room = new SceneObject("Wardrobe");
        room.Add("Wall", new SpriteRenderer { Sprite = Content.Art($"{Pack}/wardrobe-wall"), Order = SortingOrders.Backdrop });
        WardrobeSounds.AddTo(room);
        var admirers = WardrobeDecor.AddTo(room);
        var rings = WardrobeRows.AddTo(room);
        room.Add(new WardrobeCelebration { _admirers = admirers });

        room.Add("Hints", new DressingTutorial { _hand = room.AddHand(), _rings = rings });
        room.AddHintButton(room.Add(new ShowTutorialDispatcher()).ShowTutorial);
        return room;
    }
}
