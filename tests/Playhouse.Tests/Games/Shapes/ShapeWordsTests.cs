using Playhouse.Games.Shapes;

namespace Playhouse.Tests.Games.Shapes;

public sealed class ShapeWordsTests : GameTests
{
    private static readonly string[] _germanNames =
        ["der circle", "das square", "das triangle", "der star", "das heart", "die flower", "der moon", "die cloud"];

    [Fact]
    public void Every_shape_can_be_described_in_both_languages()
    {
        Open(ShapesScenes.MainGame);
        var words = ShapeWords.All;
        Assert.Equal(words.Select(word => word.Id).Order(StringComparer.Ordinal), words.Select(word => word.Id));

        var described = ShapeTables.Colors.Select(color => color.Id).Concat(ShapeTables.Sizes.Select(size => size.Id)).ToArray();
        foreach (var (article, form) in _germanNames.Select(name => name.Split(' ')).Select(name => (name[0], name[1])))
        {
            Assert.Equal((form + "-en", form + "-de"), ClipsOf(form));
            foreach (var id in described)
            {
                var ending = id is "orange" or "violet" ? "" : article switch { "der" => "-er", "die" => "-e", _ => "-es" };
                Assert.Equal((id + "-en", id + "-de"), ClipsOf(id));
                Assert.Equal((id + "-en", id + ending + "-de"), ClipsOf($"{id}_{form}"));
            }
        }

        (string?, string?) ClipsOf(string id) => (words.GetClip(id, "en")?.Name, words.GetClip(id, "de")?.Name);
    }
}
