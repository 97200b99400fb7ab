/*
 * Starts a component's routines and stops them, all or those of one iterator method. The owner's
 * list is the shared state: Start adds to it, and the private Stop goes through it from the end
 * with a test for each routine.
 */
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Stage;

/// <summary>Starts and ends the routines of components.</summary>
internal static class Routines
{
    public static Routine Start(Component owner, IEnumerator<Wait> steps)
    {
        var routine = new Routine(owner, steps);
        if (owner.IsGone || !owner.SceneObject.ActiveInTree)
        {
            Log.Warn($"{owner} can't start a routine: its object is inactive");
            // Refused routines are returned stopped and never enter the list.
            routine.Stop();
            return routine;
        }
        (owner.RoutineList ??= []).Add(routine);
        // The routine is listed first, so its own first steps can already stop it through the
        // owner.
        routine.GoOn();
        return routine;
    }

    public static void Stop(Component owner) => Stop(owner, static _ => true);

    public static void Stop(Component owner, Delegate method)
    {
        // A method without the attribute gives null, and nothing is stopped.
        var steps = method.Method.GetCustomAttribute<IteratorStateMachineAttribute>()?.StateMachineType;
        Stop(owner, routine => Plain(routine.StepsType) == steps);
    }

    private static void Stop(Component owner, Predicate<Routine> which)
    {
        // The end of one may stop others.
        for (var i = owner.RoutineList?.Count ?? 0; i > 0; i--)
            if (i <= owner.RoutineList!.Count && which(owner.RoutineList[i - 1]))
                owner.RoutineList[i - 1].Stop();
    }

    /// <summary>
    /// Makes every closed form of a generic iterator equal to the open type in the attribute.
    /// </summary>
    private static Type Plain(Type type) => type.IsGenericType ? type.GetGenericTypeDefinition() : type;
}
