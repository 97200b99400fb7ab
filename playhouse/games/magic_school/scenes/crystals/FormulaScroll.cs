using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>The scroll: three times a crystal and a number, and the potion that they make.</summary>
internal static class FormulaScroll
{
    private const int Order = 40;

    private static readonly Vector2 _aside = (0.15f, 4.42f);
    private static readonly float[] _terms = [-4.66f, -1.13f, 2.4f];

    // Within a term.
    private static readonly Vector2 _crystal = (-0.98f, 0);
    private static readonly Vector2 _number = (0.53f, 0);
    private static readonly Vector2 _checkMark = (-0.1f, -1.16f);

    /// <summary>A potion's picture. The scroll shows it at 0.416 of its size.</summary>
    private const float PotionSize = 2.2f;

    private static readonly (PotionColor Color, string Drawing)[] _potions = [.. CrystalPotions.All];

    public static void AddTo(SceneObject room, SoundPlayer sounds)
    {
        var scroll = room.Add("Scroll", new SortingGroup { Order = Order }, new SpriteRenderer { Sprite = CrystalsRoom.Art("scroll") });
        var formula = new CrystalsFormulaScroll
        {
            _scrollAwayPosition = room.Add("Scroll aside", at: _aside).Transform,
            _scrollPart1 = AddTerm(scroll, 1, sounds),
            _scrollPart2 = AddTerm(scroll, 2, sounds),
            _scrollPart3 = AddTerm(scroll, 3, sounds),
            _plusSign1 = AddSign(scroll, "plus", -2.89f),
            _plusSign2 = AddSign(scroll, "plus", 0.64f),
            _equalSign = AddSign(scroll, "equal", 4.17f),
            _potions = [.. _potions.Select(potion => AddPotion(scroll, potion.Color, potion.Drawing))],
        };
        formula.FormulaShow.Add(() => sounds.Play(CrystalsSound.ScrollOpens));
        formula.CrystalShowInFormula.Add(() => sounds.Play(CrystalsSound.ScrollTerm));
        formula.FormulaMove.Add(() => sounds.Play(CrystalsSound.ScrollAway));
        scroll.Add(formula);
    }

    private static Transform AddTerm(SceneObject scroll, int index, SoundPlayer sounds)
    {
        var term = scroll.Add($"Term {index}", at: (_terms[index - 1], 0));
        var (crystalLight, numberLight) = (AddLight(term, "crystal", _crystal - (0.03f, 0)), AddLight(term, "number", _number));
        term.Add(new CrystalsRedLights { _lightIndex = index, _crystalSprite = crystalLight, _numberSprite = numberLight });
        term.Add(new CrystalsScrollPart
        {
            _partIndex = index,
            _colorRed = Color.Parse("#f2645a"),
            _colorYellow = Color.Parse("#ffb52e"),
            _colorGreen = Color.Parse("#74c24a"),
            _colorBlue = Color.Parse("#4fa8ee"),
            _colorPink = Color.Parse("#ff8fab"),
            _colorPurple = Color.Parse("#a98be0"),
            _colorMix = Color.Parse("#b07ff0"),
            _crystals = [.. CrystalsTable.Colors.Select(color => CrystalsTable.AddCrystal(term, color, $"{color}", _crystal))],
            _numbers = [.. Enumerable.Range(1, 5).Select(number => AddNumber(term, number))],
        });

        var mark = new CrystalsCheckMarks { _checkMarkIndex = index };
        mark.ReadySign.Add(() => sounds.Play(CrystalsSound.TermRight));
        term.Add("Check mark", at: _checkMark, mark, new SpriteRenderer { Sprite = CrystalsRoom.Art("check-mark"), Order = 20 }).Transform.Scale = Vector3.Zero;
        return term.Transform;
    }

    private static SpriteRenderer AddLight(SceneObject term, string name, Vector2 at)
    {
        var light = new SpriteRenderer { Sprite = CrystalsRoom.Art($"red-light-{name}"), Color = Color.White.WithAlpha(0), Order = 5 };
        term.Add($"Light of the {name}", at: at, light);
        return light;
    }

    private static Transform AddNumber(SceneObject term, int number) =>
        term.Add($"{number}", at: _number, new SpriteRenderer { Sprite = CrystalsRoom.Art($"number-{number}"), Order = 10 }).Transform;

    private static Transform AddSign(SceneObject scroll, string name, float x) =>
        scroll.Add(name, at: (x, 0), new SpriteRenderer { Sprite = CrystalsRoom.Art($"sign-{name}"), Order = 10 }).Transform;

    private static CrystalsPotion AddPotion(SceneObject scroll, PotionColor color, string drawing)
    {
        var potion = scroll.Add(drawing, at: (5.2f, 0)).Add(new CrystalsPotion { color = color });
        potion.SceneObject.Add("Picture", new SpriteRenderer { Sprite = Content.Art(drawing), Order = 10 }).Transform.Scale = Vector3.One * PotionSize;
        return potion;
    }
}
