/*
 * Lists, as "Type.field", the static fields of an assembly that can be assigned again or that hold
 * a changeable collection. Constants are left out.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Stage.Tests;

/// <summary>Finds static fields that could carry something from one run into the next.</summary>
internal static class StaticState
{
    /// <summary>
    /// A static property that can be set is listed too, under the name of its backing field, since
    /// only names with "&lt;&gt;" are passed over.
    /// </summary>
    public static IEnumerable<string> In(Assembly assembly) =>
        from type in assembly.GetTypes()
        where !type.IsDefined(typeof(CompilerGeneratedAttribute), false) && !type.Name.StartsWith('<')
        from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
        where !field.IsLiteral && !field.Name.StartsWith("<>")
        where !field.IsInitOnly || IsChangeable(field.FieldType)
        select $"{type.Name}.{field.Name}";

    /// <summary>
    /// Goes by namespace, so immutable and frozen collections pass as fixed. Arrays are ruled out
    /// first, as an array of lists has the namespace of its elements.
    /// </summary>
    private static bool IsChangeable(Type type) =>
        !type.IsArray && typeof(IEnumerable).IsAssignableFrom(type) && type != typeof(string)
        && type.Namespace is "System.Collections.Generic" or "System.Collections.Concurrent";
}
