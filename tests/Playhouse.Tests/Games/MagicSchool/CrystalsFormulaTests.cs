using Playhouse.Games.MagicSchool;
using static Playhouse.Games.MagicSchool.DropObjectColor;

namespace Playhouse.Tests.Games.MagicSchool;

public sealed class CrystalsFormulaTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly List<int> _marks = [];
    private readonly List<int> _lights = [];
    private (int State, string? Crystal) _next;
    private bool? _judgement;

    public CrystalsFormulaTests()
    {
        _host.Root.Add("Formula", new CrystalsFormula { _placesOnPlate = 15 });
        Signals.Get<FormulaStateSignal>().AddListener((state, crystal) => _next = (state, crystal?.SceneObject.Name));
        Signals.Get<SetCheckMarkSignal>().AddListener((term, isComplete) => _marks.AddRange(isComplete ? [term] : []));
        Signals.Get<SetRedLightsSignal>().AddListener((term, isWrong) => _lights.AddRange(isWrong ? [term] : []));
        Signals.Get<IfFormulaCorrectSignal>().AddListener(isCorrect => _judgement = isCorrect);
    }

    public void Dispose() => _host.Dispose();

    /// <summary>The formula asks for two red crystals, one blue and three green ones.</summary>
    /// <param name="exact">Terms with their check mark. The others get a red light.</param>
    [Theory]
    [InlineData("R1 R2 B1 G1 G2 G3", "R3 Y1", "123", CrystalsFormula.IsRight, null, true)]
    [InlineData("", "R1 R2 R3 B1", "", CrystalsFormula.IsShort, "R3", false)]
    [InlineData("R1 R2 G1 G2 G3", "R3 B1 B2", "13", CrystalsFormula.IsShort, "B2", false)]
    [InlineData("R1 B1 G1 G2 G3", "B2", "23", CrystalsFormula.HasNoHint, null, false)]
    [InlineData("R2 R1 R3 B1 G1 G2 G3", "B2", "23", CrystalsFormula.IsTooMuch, "R2", false)]
    [InlineData("Y1 R1 R2 B2 B1 G1", "G2", "1", CrystalsFormula.IsTooMuch, "B2", false)]
    [InlineData("Y2 R1 R2 Y1 B1 G1 G2 G3", "", "123", CrystalsFormula.IsTooMuch, "Y2", false)]
    public void A_plate_is_judged_and_tells_the_next_step(
        string plate, string chest, string exact, int state, string? crystal, bool isRight)
    {
        Signals.Get<TargetColorsAndAmountSignal>().Dispatch(new(Red, Blue, Green), new(2, 1, 3));
        var onPlate = Lay(plate, isOnPlate: true);
        onPlate.ForEach(Signals.Get<DropObjectInPlateSignal>().Dispatch);

        Signals.Get<CheckFormulaStateSignal>().Dispatch([.. onPlate, .. Lay(chest, isOnPlate: false)]);
        Signals.Get<CheckFormulaSignal>().Dispatch();

        Assert.Equal((state, crystal, isRight), (_next.State, _next.Crystal, _judgement));
        Assert.Equal(exact, string.Concat(_marks));
        Assert.Equal([1, 2, 3], _marks.Concat(_lights).Order());
    }

    [Fact]
    public void A_formula_asks_for_one_to_five_of_each_of_three_colors_and_differs_from_the_last()
    {
        var formulas = new HashSet<(TargetColors, TargetAmounts)>();
        var asked = new HashSet<int>();
        Signals.Get<TargetColorsAndAmountSignal>().AddListener((colors, amounts) =>
        {
            formulas.Add((colors, amounts));
            asked.UnionWith([amounts.targetAmount1, amounts.targetAmount2, amounts.targetAmount3]);
            Assert.Distinct([colors.targetColor1, colors.targetColor2, colors.targetColor3]);
        });
        var button = _host.Root.Add("Button").Add(new CrystalsPopupPotionButton { _colors = CrystalsRig.Colors });
        for (var pick = 0; pick < 60; pick++)
        {
            button.SetTargetsAndStartTheGame();
            Signals.Get<IfGameStartedSignal>().Dispatch(false);
        }

        Assert.InRange(formulas.Count, 50, 60);
        Assert.Equal([1, 2, 3, 4, 5], asked.Order());
    }

    private List<DragObject> Lay(string crystals, bool isOnPlate) =>
        [.. crystals.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(name =>
        {
            var color = Enum.GetValues<DropObjectColor>().First(color => $"{color}"[0] == name[0]);
            var place = _host.Root.Add("Place").Add(new PositionToDrop { color = isOnPlate ? DropObjectColor.Universal : color });
            return _host.Root.Add(name, new SpriteRenderer()).Add(new DragObject { color = color, currentDropPosition = place });
        })];
}
