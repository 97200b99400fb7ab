/*
 * Turns a fixed table of picture names into the collections that the game plays. Make walks the
 * table and builds a task for each picture, and PaintsOf derives that picture's paints from its
 * zones in the pack. The tasks share the one strategy collection and the one zone modifier that
 * are handed to Make.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>All pictures in their collections, the easy ones first.</summary>
internal static class PictureCollections
{
    /// <summary>
    /// A name added here also needs a case in PictureAnimations.Of, which throws for names it does
    /// not know, and zones in the pack: without their text the picture gets no paints.
    /// </summary>
    private static (string Name, string[] Pictures)[] All =>
    [
        ("farm", ["chick", "pig", "cow", "barn"]),
        ("jungle", ["frog", "parrot", "elephant", "monkey"]),
        ("travel", ["sailboat", "car", "helicopter", "digger"]),
    ];

    public static IEnumerable<string> Pictures => All.SelectMany(static collection => collection.Pictures);

    /// <param name="zones">Counts those of the picture that is being painted.</param>
    public static ColoringCollectionHolder Make(ColoringStrategyCollection ways, RepeatableSequencedPurposeOrderModifier zones) =>
        new([.. All.Select(collection => new TaskDataCollection([.. collection.Pictures.Select(picture => MakeTask(picture, ways, zones))])
        {
            Name = collection.Name,
        })]);

    private static ColoringTask MakeTask(string picture, ColoringStrategyCollection ways, RepeatableSequencedPurposeOrderModifier zones)
    {
        var data = new ColoringGameplayData
        {
            Name = picture,
            MainPictureAsset = PictureTemplate.KeyOf(picture),
            _coloringStrategy = ways,
            _colorButtonValueTypes = PaintsOf(picture),
        };
        return new ColoringTask(data, zones) { Name = picture };
    }

    /// <summary>One for each color, known by its place in <see cref="PackedPicture.ColorsOf"/>.</summary>
    private static PaintColorButtonValueType[] PaintsOf(string picture) => [.. PackedPicture.ColorsOf(PackedPicture.ZonesOf(picture))
        .Select(static (color, i) => new PaintColorButtonValueType(Color.Parse(color), i))];
}
