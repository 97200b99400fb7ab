using System.Reflection;
using System.Runtime.CompilerServices;

namespace Playhouse.Games.Cooking;

/// <summary>
/// Compiles this game's code on another thread while the café is still hidden. Left to its first call, all that a room is made of would
/// be compiled in a frame or two that the child sees.
/// </summary>
internal static class CodeAhead
{
    private const BindingFlags All =
        BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    public static void Compile() => Task.Run(static () =>
    {
        foreach (var type in typeof(CodeAhead).Assembly.GetTypes())
            if (type.Namespace == typeof(CodeAhead).Namespace)
                foreach (var method in type.GetMethods(All).Concat<MethodBase>(type.GetConstructors(All)))
                    if (!method.IsAbstract && !method.ContainsGenericParameters)
                        RuntimeHelpers.PrepareMethod(method.MethodHandle);
    });
}
