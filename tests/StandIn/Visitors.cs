using System.Text.Json;
using Microsoft.AspNetCore.Http;

namespace StandIn;

/// <summary>Knows devices by their ids, and their runs by cookies.</summary>
internal sealed class Visitors
{
    private readonly Dictionary<string, Caller> _devices = [];
    private readonly Dictionary<string, Caller> _sessions = [];

    /// <summary>Whoever was signed in still is.</summary>
    public Caller Welcome(JsonElement question, HttpResponse response)
    {
        var device = question.GetProperty("androidId").GetString() ?? "";
        if (!_devices.TryGetValue(device, out var caller))
            _devices.Add(device, caller = new Caller(id: 1001 + _devices.Count));
        var session = $"session={Guid.NewGuid():N}";
        _sessions.Add(session, caller);
        response.Headers.SetCookie = $"{session}; Path=/; Secure; HttpOnly";
        return caller;
    }

    /// <summary>Null without a cookie of this server.</summary>
    public Caller? Find(string cookie) => _sessions.GetValueOrDefault(cookie.Split(';')[0]);
}
