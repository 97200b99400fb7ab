/*
 * Builds the potions' room and wires its parts together by callbacks. The order follows from what
 * each part needs: the fruit table takes the collider of the mouth, and the drag that it returns
 * goes on to the recipe book, the hand's caller and the hint button. When the cauldron raises
 * FinalMagic, the fruits dance and the decor reacts.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>A workshop in the tower, where potions are brewed from fruits.</summary>
internal static class PotionsRoom
{
    public const string Pack = "magic_potions";

    public static IReadOnlyList<string> ArtFolders => [Pack];

    public static SceneObject Make()
    {
        var room = new SceneObject("Room");
        room.Add("Wall", new SpriteRenderer { Sprite = PotionsArt.Picture("wall"), Order = SortingOrders.Backdrop });
        PotionsSounds.AddTo(room);
        var decor = PotionsDecor.AddTo(room);

        var cauldron = LivingCauldron.AddTo(room);
        // As large as the cauldron and the air above it: who lets go there means it.
        var mouth = new BoxCollider { Size = (5, 6.4f), Offset = (0, -1.5f), Enabled = false };
        room.Add("Mouth", at: (0, 2.1f), mouth);
        var drag = FruitTable.AddTo(room, mouth);
        // The feedback has to sit on the same object as the drag, as it is used without a check
        // for null.
        var fruits = drag.Get<FruitFeedback>()!;
        cauldron.FinalMagic.Add(fruits.Dance);
        foreach (var thing in decor)
            cauldron.FinalMagic.Add(thing.React);
        RecipeBook.AddTo(room, drag);

        var hand = room.AddHand();
        var caller = room.AddHandCaller(hand, drag.ShowHintWithoutDelay);
        drag._dropped.Add(caller.Report);
        cauldron.WrongFruit.Add(caller.ReportFailure);
        room.Add("Hints", new PotionsTutorial { _hand = hand, _caller = caller, _cauldron = mouth.Transform });
        room.AddHintButton(drag.ShowHintWithoutDelay);
        return room;
    }
}
