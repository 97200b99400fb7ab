using System.Text.Json.Nodes;
using Microsoft.AspNetCore.Http;

namespace StandIn;

/// <summary>Books to download, and those that come with the app: its own catalogue counts only until a server has sent one.</summary>
internal sealed class ServedCatalogue
{
    private readonly string _server;
    private readonly JsonNode _shipped;

    /// <param name="server">The address that serves the books.</param>
    public ServedCatalogue(string server)
    {
        // The server runs in the program's folder.
        var program = AppContext.BaseDirectory;
        _server = server;
        _shipped = JsonNode.Parse(File.ReadAllText(Path.Combine(program, "resources/KelvoData/StoreData.json")))!;
        ServedBook Serve(int id, int original, params string[] languages) =>
            new(id, program, _shipped["Projects"]!.AsArray().Single(book => (int)book!["ID"]! == original)!, languages);
        Books = new[]
        {
            Serve(11, original: 1, "en", "de"),
            Serve(12, original: 2, "en", "de"),
            Serve(13, original: 3, "en", "de"),
            Serve(14, original: 4, "en", "de"),
            Serve(15, original: 5, "en", "de"),
            Serve(16, original: 1, "en"),
        }.ToDictionary(book => book.Id);
    }

    public IReadOnlyDictionary<int, ServedBook> Books { get; }

    /// <summary>"Projects" and "StoreCollections" as they are now.</summary>
    public JsonNode Describe()
    {
        var catalogue = _shipped.DeepClone();
        foreach (var book in Books.Values)
        {
            catalogue["Projects"]!.AsArray().Add(book.Describe(_server));
            catalogue["StoreCollections"]![0]!["Projects"]!.AsArray().Add(book.Describe(_server));
        }
        return catalogue;
    }

    /// <param name="path">Such as "books/11-en.zip" or "covers/11-en.png".</param>
    public IResult Send(string path)
    {
        if (path.Split('/', '-', '.') is not [var folder, var id, var language, _]
            || !int.TryParse(id, out var number) || !Books.TryGetValue(number, out var book) || !book.Languages.Contains(language))
            return Results.NotFound();
        return folder == "covers"
            ? Results.File(book.Cover(language), "image/png")
            : Results.Bytes(book.Archive!, "application/zip", enableRangeProcessing: true);
    }
}
