using Playhouse.Gameplay;
using Playhouse.Games.MagicSchool;

namespace Playhouse.Tests.Games.MagicSchool;

/// <summary>The crystals game without pictures: five crystals of each of five colors, and fifteen places on the plate.</summary>
internal static class CrystalsRig
{
    public const float EndingSeconds = 1;

    private const int Amount = 5;

    private static readonly Vector2 _plate = (4, 0);

    public static DropObjectColor[] Colors =>
        [DropObjectColor.Red, DropObjectColor.Blue, DropObjectColor.Yellow, DropObjectColor.Green, DropObjectColor.Pink];

    /// <param name="hand">Left out on a host without packs.</param>
    public static SceneObject Make(bool hand = true)
    {
        var room = new SceneObject("Room");
        room.Add(new CrystalsFormula { _placesOnPlate = 15 });
        var manager = AddManager(room);
        AddTable(room);
        AddScroll(room);
        for (var term = 1; term <= 3; term++)
        {
            room.Add($"Mark {term}", new CrystalsCheckMarks { _checkMarkIndex = term });
            var light = room.Add($"Light {term}");
            light.Add(new CrystalsRedLights
            {
                _lightIndex = term,
                _crystalSprite = light.Add("Crystal").Add(new SpriteRenderer()),
                _numberSprite = light.Add("Number").Add(new SpriteRenderer()),
            });
        }
        if (hand)
            room.Add(new CrystalsTutorial
            {
                _hand = room.AddHand(),
                _palte = room.Find("Plate")!.Transform,
                _crystalsGameManager = manager,
            });
        return room;
    }

    private static CrystalsGameManager AddManager(SceneObject room)
    {
        var maker = room.Add("Maker").Add(new CrystalPotionMaker { _roundPotionsScreen = SchoolScreens.RoundPotions });
        maker._potionMaker = maker.SceneObject.Add("Potion");
        var wrong = new WrongPotion { _roundPotionsScreen = SchoolScreens.RoundPotions };
        return room.Add(new CrystalsGameManager
        {
            _roundPotionsScreen = SchoolScreens.RoundPotions,
            _readytButton = room.Add("Ready panel").Add("Ready"),
            _magicFVX = room.Add(new SceneObject("Magic", new Ending { _end = maker.ShowScrollPanel }) { Active = false }),
            _wrongPotion = room.Add(new SceneObject("Spoiled", wrong, new Ending { _end = wrong.OnAnimationcomplete }) { Active = false }),
        });
    }

    private static void AddTable(SceneObject room)
    {
        var table = room.Add("Table", new BoxCollider { Size = (21, 12) });
        var plate = room.Add("Plate", _plate);
        var places = new List<PositionToDrop>();
        var crystals = new List<DragObject>();
        foreach (var (row, color) in Colors.Index())
            for (var column = 0; column < Amount; column++)
            {
                var at = new Vector3(column - 8, row - 2, 0);
                var slot = room.Add("Slot", at).Add(new PositionToDrop { color = color, isEmpty = false });
                places.Add(slot);
                crystals.Add(room.Add($"{color} {column + 1}", at, new SpriteRenderer { Order = column })
                    .Add(new DragObject { color = color, currentDropPosition = slot }));
            }
        for (var x = -2; x <= 2; x++)
            for (var y = -1; y <= 1; y++)
                places.Add(plate.Add("Place", (0.8f * x, 0.8f * y)).Add(new PositionToDrop { layerOrder = 50 }));
        table.Add(new CrystalDrag { _crystals = [.. crystals], dropPositions = [.. places], _dropPosRadius = 2.5f });
    }

    private static void AddScroll(SceneObject room)
    {
        var scroll = room.Add("Scroll");
        scroll.Add(new CrystalsFormulaScroll
        {
            _scrollAwayPosition = room.Add("Aside", (0, 5)).Transform,
            _scrollPart1 = scroll.Add("Part 1").Transform,
            _scrollPart2 = scroll.Add("Part 2").Transform,
            _scrollPart3 = scroll.Add("Part 3").Transform,
            _plusSign1 = scroll.Add("Plus 1").Transform,
            _plusSign2 = scroll.Add("Plus 2").Transform,
            _equalSign = scroll.Add("Equals").Transform,
            _potions = [AddPotion(PotionColor.Orange), AddPotion(PotionColor.Blue)],
        });

        CrystalsPotion AddPotion(PotionColor color) => scroll.Add($"{color}").Add(new CrystalsPotion { color = color });
    }

    /// <summary>Stands for the clip that plays when its object is switched on.</summary>
    private sealed class Ending : Component
    {
        internal Action _end = null!;

        protected override void OnEnable() => Delay(_end, EndingSeconds);
    }
}
