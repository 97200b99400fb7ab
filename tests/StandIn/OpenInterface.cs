/*
 * Chooses an answer by the request's path alone. Exact paths and the two folders for pictures and
 * packs are handled here, and whatever is left goes to the catalogue. Replies to the service's
 * questions are wrapped by Reply, while promotions and files are sent bare.
 */
using System.Text.Json;
using Microsoft.AspNetCore.Http;

namespace StandIn;

/// <summary>Answers anybody: the connectivity check, the service for events and groups, promotions and files.</summary>
/// <param name="address">That of the server.</param>
/// <param name="packs">The folder of the content packs.</param>
internal sealed class OpenInterface(string address, string? packs, ServedCatalogue catalogue)
{
    /// <summary>The groups of the app's one A/B test.</summary>
    private static readonly string[] _groups = ["more_apps_android", "more_apps_panel_android", "more_apps_banners_android"];

    public IResult Answer(AskedRequest request) => request.Path switch
    {
        "generate_204" => Results.NoContent(),
        "api/events" => Reply(request, new { }),
        "api/device_groups" => Reply(request, new { device_groups = Array.Empty<string>(), available_groups = _groups }),
        "promotions.json" => JsonAnswer.Of(Promotions.Document(address)),
        var path when path.StartsWith("apps/", StringComparison.Ordinal) => SendPicture(Path.GetFileNameWithoutExtension(path)),
        var path when path.StartsWith("packs/", StringComparison.Ordinal) => SendPack(Path.GetFileName(path)),
        _ => catalogue.Send(request.Path),
    };

    /// <summary>
    /// Repeats the question's Id so that the caller can match the two. A body that isn't JSON, or
    /// has no whole number as "Id", throws.
    /// </summary>
    private static IResult Reply(AskedRequest request, object result)
    {
        using var question = JsonDocument.Parse(request.Body);
        return JsonAnswer.Of(new { JsonRpc = "2.0", Id = question.RootElement.GetProperty("Id").GetInt64(), Result = result });
    }

    private static IResult SendPicture(string name) =>
        Promotions.Picture(name) is { } picture ? Results.File(picture, "image/png") : Results.NotFound();

    /// <summary>
    /// The path must be absolute, since Results.File looks for relative ones in the web root. Range
    /// processing lets callers fetch a part, as in "bytes=0-2048". Without a packs folder every
    /// pack is "not found".
    /// </summary>
    private IResult SendPack(string name) =>
        packs != null && Path.GetFullPath(Path.Combine(packs, name)) is var file && File.Exists(file)
            ? Results.File(file, "application/octet-stream", enableRangeProcessing: true)
            : Results.NotFound();
}
