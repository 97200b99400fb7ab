using System.Text.Json;
using System.Text.Json.Nodes;
using Microsoft.AspNetCore.Http;

namespace StandIn;

/// <summary>Answers only devices with the app's certificate and, once they are identified, with their session's cookie.</summary>
/// <param name="packs">The address of the folder with the content packs.</param>
internal sealed class StoreInterface(string packs, ServedCatalogue catalogue)
{
    private static readonly DateTime _made = new(2026, 3, 1, 12, 0, 0, DateTimeKind.Utc);

    private readonly Lock _lock = new();
    private readonly Visitors _visitors = new();
    private readonly Accounts _accounts = new();
    private readonly Dictionary<string, int> _begun = [];

    private static object Store => new { ID = 1, Name = "Playhouse", Key = "playhouse" };

    private static object State(JsonNode books) => new
    {
        ID = 1,
        CreatedAt = _made,
        UpdatedAt = _made,
        Name = "Playhouse",
        Key = "playhouse",
        Projects = books["Projects"],
        StoreCollections = books["StoreCollections"],
        StoreVersions = new[] { new { ID = 1, CreatedAt = _made, UpdatedAt = _made, Version = "1", Supported = true } },
    };

    public IResult Answer(AskedRequest request, HttpResponse response)
    {
        using var question = JsonDocument.Parse(request.Body == "" ? "{}" : request.Body);
        lock (_lock)
        {
            var caller = !request.HasCertificate ? null
                : request.Path == "user/ident" ? _visitors.Welcome(question.RootElement, response)
                : _visitors.Find(request.Cookie);
            if (caller == null)
                return Results.StatusCode(StatusCodes.Status403Forbidden);
            return Answer(request.Path, question.RootElement, caller) is { } answer ? JsonAnswer.Of(answer) : Results.NotFound();
        }
    }

    public void Confirm(string email)
    {
        lock (_lock)
            _accounts.Confirm(email);
    }

    /// <summary>Null for a path that the interface lacks.</summary>
    private object? Answer(string path, JsonElement question, Caller caller) => path switch
    {
        "user/ident" => new { Data = new { ID = caller.Id, CreatedAt = _made, UpdatedAt = _made, Store } },
        "user/checkVersion" => new { Data = new { NeedUpdate = false } },
        "user/info" => new { Data = new { ID = caller.Account?.Id ?? caller.Id, caller.Account?.Email } },
        "store/state" => new { Data = State(catalogue.Describe()) },
        "store/addressableAssets" => new { Data = new { GoogleAddressable = new { ID = 7, Name = "packs", Location = packs } } },
        "store/getData" => new { Data = new { Id = 1, CreatedAt = _made, Key = Key(question), Json = new { Greeting = "Hello" } } },
        "action/check" => new { Data = Action(Key(question)) },
        "action/init" => new { Data = Begin(Key(question)) },
        _ when path.StartsWith("account/", StringComparison.Ordinal) => _accounts.Answer(path, question, caller),
        _ => null,
    };

    private object Begin(string action)
    {
        _begun[action] = _begun.GetValueOrDefault(action) + 1;
        return Action(action);
    }

    private object Action(string key) => new
    {
        Id = 1,
        CreatedAt = _made,
        UpdatedAt = _made,
        Name = key,
        Key = key,
        Active = true,
        Circle = 1,
        ActionState = new { ID = 1, CircleCount = _begun.GetValueOrDefault(key), Completed = _begun.ContainsKey(key) },
    };

    private static string Key(JsonElement question) => question.GetProperty("key").GetString() ?? "";
}
