/*
 * Starts a component's coroutines and stops them, all or by the method that made them. Start puts
 * a coroutine in the owner's list and resumes it at once; both public Stop methods end in the
 * private one, which walks that list.
 */
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Stage;

/// <summary>Starts and ends the coroutines of components.</summary>
internal static class Coroutines
{
    public static Coroutine Start(Component owner, IEnumerator<Wait> steps)
    {
        var coroutine = new Coroutine(owner, steps);
        if (owner.IsGone || !owner.SceneObject.ActiveInTree)
        {
            Log.Warn($"{owner} can't start a coroutine: {(owner.IsGone ? "it was destroyed" : "its object is inactive")}");
            // The caller gets a coroutine that is already stopped, not null.
            coroutine.Stop();
            return coroutine;
        }
        (owner.CoroutineList ??= []).Add(coroutine);
        // Comes after the adding, so that a Stop for the owner during these first steps finds the
        // coroutine.
        coroutine.Resume();
        return coroutine;
    }

    public static void Stop(Component owner) => Stop(owner, static _ => true);

    public static void Stop(Component owner, Delegate method)
    {
        // Null for a method that is no iterator, which then matches no coroutine.
        var steps = method.Method.GetCustomAttribute<IteratorStateMachineAttribute>()?.StateMachineType;
        Stop(owner, coroutine => Plain(coroutine.StepsType) == steps);
    }

    private static void Stop(Component owner, Predicate<Coroutine> which)
    {
        // The end of one may stop others.
        for (var i = owner.CoroutineList?.Count ?? 0; i > 0; i--)
            if (i <= owner.CoroutineList!.Count && which(owner.CoroutineList[i - 1]))
                owner.CoroutineList[i - 1].Stop();
    }

    /// <summary>
    /// The attribute names a generic iterator's open type, while a running one has a closed type.
    /// </summary>
    private static Type Plain(Type type) => type.IsGenericType ? type.GetGenericTypeDefinition() : type;
}
