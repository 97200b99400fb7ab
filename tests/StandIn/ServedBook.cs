using System.Text.Json;
using System.Text.Json.Nodes;

namespace StandIn;

/// <summary>A book to download: one that comes with the app, under another number.</summary>
public sealed class ServedBook
{
    private static readonly DateTime _made = new(2026, 3, 1, 12, 0, 0, DateTimeKind.Utc);

    private readonly string _program;
    private readonly JsonNode _original;
    private byte[]? _archive;

    /// <param name="program">The folder of the app, which has its files.</param>
    /// <param name="original">What the app's own catalogue says of it.</param>
    internal ServedBook(int id, string program, JsonNode original, params string[] languages)
    {
        Id = id;
        Languages = languages;
        _program = program;
        _original = original;
    }

    public int Id { get; }

    public IReadOnlyList<string> Languages { get; }

    /// <summary>A later day makes it a later version.</summary>
    public DateTime UpdatedAt { get; set; } = _made;

    /// <summary>A zip, the same for all its languages. Any other can take its place, and null brings the good one back.</summary>
    public byte[]? Archive
    {
        get => _archive ??= Archives.Of(Path.Combine(_program, $"shipped/files/{_original["ID"]}-en"));
        set => _archive = value;
    }

    /// <summary>The path of a picture.</summary>
    internal string Cover(string language) => Path.Combine(_program, $"shipped/covers/{_original["ID"]}-{language}.png");

    /// <summary>Its record in the catalogue.</summary>
    /// <param name="server">The address that serves its files.</param>
    internal JsonNode Describe(string server) => JsonSerializer.SerializeToNode(new
    {
        ID = Id,
        CreatedAt = _made,
        UpdatedAt,
        Name = _original["Name"],
        Active = true,
        Legacy = true,
        Assets = Files(server, "books", "zip"),
        Covers = Files(server, "covers", "png"),
    })!;

    private object[] Files(string server, string folder, string ending) =>
    [
        .. from language in Languages
           let key = $"{folder}/{Id}-{language}.{ending}"
           select new { ID = Id, CreatedAt = _made, UpdatedAt, Locale = language, Key = key, Location = $"{server}/{key}" }
    ];
}
