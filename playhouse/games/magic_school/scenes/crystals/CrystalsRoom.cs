/*
 * Builds the room of the crystal game and wires it together. Make adds sounds, scenery, table and
 * scroll first, then the formula and the game manager, and last the helping hand with its tutorial
 * and hint button. The parts know little of each other: events of the manager and the table set
 * off the mole, the dance and the sounds.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>A cave below the school: a chest full of crystals, a plate, and the formula that tells which belong on it.</summary>
internal static class CrystalsRoom
{
    public const string Pack = "magic_crystals";

    public static IReadOnlyList<string> ArtFolders => [Pack];

    public static SceneObject Make()
    {
        var room = new SceneObject("Room");
        // Comes first, since table, scroll and both potions take this player.
        var sounds = CrystalsSounds.AddTo(room);
        room.Add("Cave", new SpriteRenderer { Sprite = Art("cave"), Order = SortingOrders.Backdrop });
        var (mole, dance) = CrystalsDecor.AddTo(room);
        var (table, plate) = CrystalsTable.AddTo(room, sounds);
        FormulaScroll.AddTo(room, sounds);

        // The table's positions include the 25 slots of the chest beside the 18 places on the
        // plate, hence the filter.
        var formula = room.Add(new CrystalsFormula { _placesOnPlate = table.dropPositions.Count(place => place.IsOnPlate) });
        var manager = new CrystalsGameManager { _roundPotionsScreen = SchoolScreens.RoundPotions };
        // The button needs the manager's method and the manager needs the button, so the manager
        // is made first and joins the room only once its fields and listeners are set.
        manager._readytButton = ReadyButton.AddTo(room, manager.CheckButtonPress);
        manager._magicFVX = MadePotion.AddTo(room, sounds);
        manager._wrongPotion = SpoiledPotion.AddTo(room, sounds);
        manager.MagicEffect.Add(() => sounds.Play(CrystalsSound.Swirl));
        manager.MagicEffect.Add(mole.Cheer);
        manager.MagicEffect.Add(dance);
        manager.WrongPotion.Add(mole.Laugh);
        table.CrystalsDrop.Add(mole.Look);
        room.Add(manager);

        var hand = room.AddHand();
        var caller = room.AddHandCaller(hand, formula.ShowHintWithoutDelay);
        // The caller hears of moves here and of wrong potions below; its hint is the same one that
        // the hint button gives.
        formula._moved.Add(caller.Report);
        manager.WrongPotion.Add(caller.ReportFailure);
        room.Add(new CrystalsTutorial { _hand = hand, _caller = caller, _palte = plate, _crystalsGameManager = manager });
        room.AddHintButton(formula.ShowHintWithoutDelay);
        return room;
    }

    public static Sprite Art(string drawing) => Content.Art($"{Pack}/{drawing}");

    public static SceneObject Figure(string drawing) => Content.Figure($"{Pack}/{drawing}");

    /// <summary>A figure that stands on its place, with a collider of this size: else only its shadow would answer a touch.</summary>
    public static SceneObject Figure(string drawing, Vector2 size)
    {
        var figure = Figure(drawing);
        // Raised by half its height, the box stands on the figure's foot: a height of 1.9 reaches
        // from 0 to 1.9.
        figure.Add(new BoxCollider { Size = size, Offset = (0, size.Y / 2), IsTrigger = true });
        return figure;
    }
}
