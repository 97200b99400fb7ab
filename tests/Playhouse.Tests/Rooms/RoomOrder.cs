using ArchUnitNET.Domain;
using Mono.Cecil;
using Assembly = System.Reflection.Assembly;

namespace Playhouse.Tests.Rooms;

/// <summary>Which namespace may use which.</summary>
/// <param name="house">The namespace of the app itself, which puts all rooms together and is used by none.</param>
internal sealed class RoomOrder(string house)
{
    private const string AnyGame = "any game";
    private const string Top = "";

    /// <summary>A room may use those before it. All games stand side by side, so none may use another.</summary>
    private static readonly string[] _order =
        ["Core", "Gameplay", "Services", "Painting", "Books", "Shell", "Games.Garage", "Games.Vehicles", AnyGame, Top];

    /// <summary>Second namespaces of a room.</summary>
    private static readonly (string Name, string Room)[] _annexes =
    [
        ("Books.FlipBook", "Books"), ("Games.Dressing", "Games.MagicSchool"), ("Games.Planes.Old", "Games.Planes"),
    ];

    /// <summary>A line for each type that lies in no room, and for each use of what it may not use.</summary>
    public string[] Faults(Assembly assembly, Architecture code)
    {
        var types = code.Types.Where(type => type.FullName != "Program").ToList();
        var homeless =
            from type in types
            where RoomOf(NamespaceOf(type)) == null
            select $"{type.FullName} lies in no room: move it into one, or give its namespace a place in {nameof(RoomOrder)}";
        // Without type parameters: the library takes all of one name for the same.
        var uses =
            from type in types
            from used in type.Dependencies.Select(dependency => dependency.Target)
            where !used.IsGenericParameter && IsForbidden(NamespaceOf(type), NamespaceOf(used))
            select $"{type.FullName} may not use {used.FullName}";
        return [.. homeless.Concat(uses).Concat(ForbiddenImports(assembly)).Distinct().Order()];
    }

    private static string NamespaceOf(IType type) => type.Namespace?.FullName ?? "";

    /// <summary>The use of a constant leaves no trace in the code, but its "using" line does in the debug symbols.</summary>
    private List<string> ForbiddenImports(Assembly assembly)
    {
        using var module = ModuleDefinition.ReadModule(assembly.Location, new ReaderParameters { ReadSymbols = true });
        return [..
            from type in module.Types
            from method in type.Methods
            from imported in Imports(method)
            where IsForbidden(type.Namespace, imported)
            select $"{type.FullName} may not import {imported}"];
    }

    private static IEnumerable<string> Imports(MethodDefinition method)
    {
        for (var scope = method.DebugInformation.Scope?.Import; scope != null; scope = scope.Parent)
            foreach (var target in scope.Targets)
                yield return target.Namespace ?? target.Type?.Namespace ?? "";
    }

    private bool IsForbidden(string user, string used) =>
        RoomOf(user) is { } room && RoomOf(used) is { } other && other != room && Rank(other) >= Rank(room);

    private string? RoomOf(string space)
    {
        if (space == house)
            return Top;
        if (!space.StartsWith(house + "."))
            return null;
        var name = space[(house.Length + 1)..];
        var room = Array.Find(_annexes, annex => annex.Name == name).Room ?? name;
        return Rank(room) >= 0 ? room : null;
    }

    private static int Rank(string room) =>
        Array.IndexOf(_order, !_order.Contains(room) && room.Split('.') is ["Games", _] ? AnyGame : room);
}
