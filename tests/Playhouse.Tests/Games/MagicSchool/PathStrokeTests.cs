using Playhouse.Games.MagicSchool;

namespace Playhouse.Tests.Games.MagicSchool;

public sealed class PathStrokeTests : WandsTests
{
    [Fact]
    public void It_draws_only_as_the_finger_goes_along_the_path_and_counts_once_it_is_longer_than_a_tap()
    {
        MakeSheet();
        Pick(MagicWandType.Green);
        var (path, coverage) = (Shape.Path, new PathCoverage { LineRadiusTime = 0.01f });
        var (start, next) = (path.At(0.25f), path.At(0.35f));
        var beside = next * 1.2f;

        var stroke = new PathStroke(Shape, coverage);
        stroke.Begin(start);
        Assert.Null(stroke.Follow(start));
        Assert.False(stroke.End());

        stroke = new PathStroke(Shape, coverage);
        stroke.Begin(start);
        Assert.Equal(0, Vector3.Distance(next, stroke.Follow(beside)!.Value), 0.1f);
        Assert.Null(stroke.Follow(beside));
        Assert.True(stroke.End());
        Assert.Equal(0.1f, coverage.GetDrawedLineLength(), 0.02f);
    }
}
