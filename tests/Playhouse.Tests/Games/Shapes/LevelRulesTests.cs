/*
 * Holds the shape levels to the rules that LevelRules checks. One test loads each game's level
 * set, expects no faults in it and then asks for more difficulty at certain levels. The other
 * damages a single sound level by replacing text, reads the result and looks for the exact message
 * among LevelRules.Faults. Both need the TestHost, which lives as long as one test case.
 */
using Playhouse.Games.Shapes;

namespace Playhouse.Tests.Games.Shapes;

public sealed class LevelRulesTests : IDisposable
{
    /// <summary>
    /// The order of the attributes matters, because the faults are made by replacing text. A hole
    /// has IsHole between Size and Position, so 'Color="blue" Size="medium" P' finds the loose blue
    /// star and not its hole. The quotes in '"4;-2"' likewise keep it from matching other
    /// positions.
    /// </summary>
    private const string Sound = """
        <Level Id="4" Type="Colors">
            <Step Id="1">
                <Shape Form="star" Color="red" Size="medium" IsHole="1" Position="4;2" />
                <Shape Form="star" Color="blue" Size="medium" IsHole="1" Position="4;-2" />
                <Shape Form="star" Color="red" Size="medium" Position="-4;2" Speed="50" MoveDirection="Up" />
                <Shape Form="star" Color="blue" Size="medium" Position="-2;-2" />
            </Step>
            <Step Id="2">
                <Shape Form="moon" Color="red" Size="big" IsHole="1" Position="4;2" />
                <Shape Form="moon" Color="red" Size="big" Position="-4;-1" />
            </Step>
            <Step Id="3" IsFinal="1">
                <Shape Form="heart" Color="red" Size="medium" IsHole="1" Position="4;2" />
                <Shape Form="heart" Color="red" Size="medium" Position="-4;-1" />
            </Step>
        </Level>
        """;

    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(LevelType.Colors)]
    [InlineData(LevelType.Sizes)]
    [InlineData(LevelType.Names)]
    public void Each_level_can_be_played_and_is_a_little_more_than_the_one_before(LevelType game)
    {
        var levels = new Levels();
        Assert.True(levels.Load($"levels/{game}.xml".ToLowerInvariant()));

        Assert.Equal(Enumerable.Range(1, 12), levels.Select(level => level.Id));
        Assert.All(levels, level => Assert.Equal(game, level.Type));
        // Joined into one string, so that a failing run prints the faults themselves and not just
        // their number.
        Assert.Equal("", string.Join('\n', levels.SelectMany(level => new LevelRules(level).Faults)));
        // Takes the first step of each level and compares them as XML; two levels that begin with
        // the same step would leave fewer than 12.
        Assert.Equal(12, levels.SelectMany(level => level.Take(1)).DistinctBy(Xml.From).Count());

        Assert.All(levels[1]!, step => Assert.Equal(4, step.Count));
        // Skip(3) leaves levels 4 to 12. This agrees with the "moves too early" case below, where
        // a moving star is sound in level 4 and a fault in level 3.
        Assert.All(levels.Skip(3), level => Assert.Contains(Pieces(level), piece => piece is { IsHole: false, SpeedId: > 0 }));
        Assert.All(levels.Skip(6), level => Assert.Contains(Pieces(level), piece => piece is { IsHole: true, SpeedId: > 0 }));
        // The comparison relies on the order of the enum: directions from UpLeft onwards have to
        // be the ones wanted here.
        Assert.All(levels.Skip(9), level => Assert.Contains(Pieces(level), piece => piece.Direction >= EntityDirection.UpLeft));
        Assert.All(levels.Skip(9), level => Assert.Contains(level, step => step.Count == 10));
        // More than half must be holes, so some holes stay empty: with ten pieces, six holes pass
        // (12 > 10) and five don't (10 > 10).
        Assert.All(levels.Skip(9), level => Assert.Contains(level, step => step.Count(piece => piece.IsHole) * 2 > step.Count));
    }

    /// <summary>
    /// Replace changes each match, not just the first. Taking away 'IsHole="1" Position="4;2"'
    /// touches all three steps, yet the expected message names step 1, where a blue hole then
    /// follows a red shape.
    /// </summary>
    [Theory]
    [InlineData("", "", null)]
    [InlineData("\"Colors\"", "\"Unknown\"", "Unknown 4, no step: it belongs to no game")]
    [InlineData("Step Id=\"2\"", "Step Id=\"5\"", "Colors 4, no step: the steps aren't 1 to 3 or 4")]
    [InlineData("Color=\"blue\" Size=\"medium\" P", "Color=\"green\" Size=\"medium\" P", "Colors 4, no step: medium blue star is no pair")]
    [InlineData("Size=\"big\" P", "Size=\"small\" P", "Colors 4, step 2: nothing can be done")]
    [InlineData(" IsFinal=\"1\"", "", "Colors 4, step 3: only the last one is final")]
    [InlineData("\"Colors\"", "\"Names\"", "Names 4, step 1: it isn't about Names")]
    [InlineData("IsHole=\"1\" Position=\"4;2\"", "Position=\"4;2\"", "Colors 4, step 1: a hole comes after a shape")]
    [InlineData("\"heart\"", "\"haert\"", "Colors 4, step 3: medium red haert is unknown")]
    [InlineData("\"50\"", "\"55\"", "Colors 4, step 1: medium red star moves nowhere")]
    [InlineData("Id=\"4\"", "Id=\"3\"", "Colors 3, step 1: medium red star moves too early")]
    [InlineData("\"50\" MoveDirection=\"Up\"", "\"100\" MoveDirection=\"UpLeft\"", "Colors 4, step 1: medium red star is too fast")]
    [InlineData("\"4;-2\"", "\"4;-4.5\"", "Colors 4, step 1: medium blue star leaves the picture")]
    [InlineData("\"-4;2\"", "\"-4.5;3\"", "Colors 4, step 1: medium red star is too near to the corner")]
    [InlineData("\"4;-2\"", "\"4;-0.4\"", "Colors 4, step 1: medium red star and medium blue star start too close")]
    [InlineData("\"-2;-2\"", "\"1;-2\"", "Colors 4, step 1: medium blue star and medium blue star need no drag")]
    [InlineData("\"-2;-2\"", "\"-3;-2\"", "Colors 4, step 1: medium red star and medium blue star meet on their ways")]
    public void A_fault_names_its_level_and_step(string sound, string faulty, string? expected)
    {
        var level = new Level();
        // Replace throws on an empty search text, so the sound case goes round it.
        Assert.True(XmlSerializer.Deserialize(Xml.Of(sound == "" ? Sound : Sound.Replace(sound, faulty)), level));

        var faults = new LevelRules(level).Faults;
        // A sound level must have no fault at all, but a damaged one may have further faults
        // beside the expected one.
        if (expected == null)
            Assert.Empty(faults);
        else
            Assert.Contains(expected, faults);
    }

    private static IEnumerable<ShapeEntity> Pieces(Level level) => level.SelectMany(step => step);
}
