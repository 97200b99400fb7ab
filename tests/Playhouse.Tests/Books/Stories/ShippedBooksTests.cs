using Director.Books;
using Playhouse.Books;
using Playhouse.Core;

namespace Playhouse.Tests.Books;

public sealed class ShippedBooksTests
{
    [Fact]
    public void Together_they_use_every_kind_but_films_links_and_photos()
    {
        using var host = new TestHost();
        var scenes = ShippedBook.All
            .Select(book => File.ReadAllBytes(Path.Combine(book.Folder, "out.datalzf")))
            .SelectMany(file => ((Table)BOR.Decode(Lzf.Decompress(file))!).GetTables("scenes"))
            .ToArray();
        object?[] used =
        [
            .. scenes.SelectMany(scene => Below(scene, "actions")).Select(action => ActionKinds.Make(action.Get("type", ""))),
            .. scenes.SelectMany(scene => Below(scene, "nodes")).SelectMany(node => node.GetTable("components")?.Keys ?? [])
                .Distinct().Select(kind => ComponentKinds.Make((string)kind)),
            .. scenes.Select(scene => PopupKinds.Make(scene.Get("popup", ""))),
        ];
        var unused = typeof(BaseAction).Assembly.GetTypes()
            .Where(type => !type.IsAbstract && (Is<BaseAction>(type) || Is<BaseComponent>(type) || Is<BasePopup>(type)))
            .Except(used.OfType<object>().Select(made => made.GetType()));

        Assert.Equal(["OpenURL", "ScreenshotAction", "VideoAction", "VideoComponent"], unused.Select(type => type.Name).Order());
    }

    private static bool Is<T>(Type type) => type.IsAssignableTo(typeof(T));

    /// <summary>The records of a list, with all in their own lists of this name.</summary>
    private static IEnumerable<Table> Below(Table record, string list) =>
        record.GetTables(list).SelectMany(inner => Below(inner, list).Prepend(inner));
}
