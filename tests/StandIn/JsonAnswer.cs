/*
 * Turns answers into JSON with property names as C# spells them, not in camel case.
 */
using System.Text.Json;
using Microsoft.AspNetCore.Http;

namespace StandIn;

internal static class JsonAnswer
{
    private static readonly JsonSerializerOptions _namesAsTheyAre = new();

    public static IResult Of(object answer) => Results.Json(answer, _namesAsTheyAre);
}
