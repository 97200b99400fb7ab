using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>A workshop in the tower, where potions are brewed from fruits.</summary>
internal static class PotionsRoom
{
    public const string Pack = "magic_potions";

    public static IReadOnlyList<string> ArtFolders => [Pack, "shared/particles", "shared/hand"];

    public static SceneObject Make()
    {
        var room = new SceneObject("Room");
        room.Add("Wall", new SpriteRenderer { Sprite = PotionsArt.Picture("wall"), Order = Orders.Backdrop });
        PotionsSounds.Add(room);
        PotionsLife.Add(room);

        var cauldron = LivingCauldron.Add(room, finished: FinishedPotion.Add(room), spoiled: SpoiledPotion.Add(room));
        var mouth = room.Add("Mouth", at: (0, 0), new BoxCollider { Size = (5, 5.4f), Enabled = false }).Get<Collider>()!;
        var drag = FruitTable.Add(room, mouth);
        var fruits = drag.Get<FruitMoves>()!;
        var book = RecipeBook.Add(room);
        book.BookShow.Add(() => PotionsSounds.Play("book-show"));
        book.BookShow.Add(fruits.Hide);
        book.BookMoveOnTable.Add(() => PotionsSounds.Play("book-move"));
        book.FruitsAnimate.Add(() => PotionsSounds.Play("fruits-come"));
        book.FruitsAnimate.Add(fruits.PopIn);

        room.Add("Hints", new PotionsTutorial { _hand = room.AddHand(), _cauldron = cauldron._beforeDropPos });
        room.AddHintButton(drag.ShowHintWithoutDelay);
        return room;
    }
}
