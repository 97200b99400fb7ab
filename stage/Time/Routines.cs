using System.Reflection;
using System.Runtime.CompilerServices;

namespace Stage;

/// <summary>Starts and ends the routines of components.</summary>
internal sealed class Routines(Host host)
{
    public Routine Start(Component owner, IEnumerator<Wait> steps)
    {
        var routine = new Routine(owner, steps);
        if (owner.IsGone || !owner.SceneObject.ActiveInTree)
        {
            host.Log.Write(new(LogLevel.Warning, $"{owner} can't start a routine: its object is inactive"));
            routine.Stop();
            return routine;
        }
        (owner.RoutineList ??= []).Add(routine);
        routine.GoOn();
        return routine;
    }

    public void Stop(Component owner)
    {
        for (var i = owner.RoutineList?.Count ?? 0; i > 0; i--)
            if (i <= owner.RoutineList!.Count)
                owner.RoutineList[i - 1].Stop();
    }

    public void Stop(Component owner, Delegate method)
    {
        var steps = method.Method.GetCustomAttribute<IteratorStateMachineAttribute>()?.StateMachineType;
        for (var i = owner.RoutineList?.Count ?? 0; i > 0; i--)
            if (i <= owner.RoutineList!.Count && Plain(owner.RoutineList[i - 1].StepsType) == steps)
                owner.RoutineList[i - 1].Stop();
    }

    private static Type Plain(Type type) => type.IsGenericType ? type.GetGenericTypeDefinition() : type;
}
