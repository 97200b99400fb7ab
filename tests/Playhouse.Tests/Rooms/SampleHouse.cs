// For RoomOrderTests: rooms that break the order, and some that keep it. Each class of Gameplay uses the shell in another way.
#pragma warning disable IDE0065, IDE0161 // One file holds all of its small namespaces.

namespace SampleHouse
{
    /// <summary>
    /// The house itself ranks last, so it may use a game and gives no fault.
    /// </summary>
    internal sealed class App(Games.Cars.Car car)
    {
        public object Game => car;
    }
}

namespace SampleHouse.Core
{
    internal sealed class UsesApp
    {
        /// <summary>
        /// Core ranks first and the house's own namespace last, so the type of a property is enough
        /// for a fault.
        /// </summary>
        public App? App { get; set; }
    }
}

namespace SampleHouse.Shell
{
    internal class Menu
    {
        /// <summary>
        /// The compiler copies a constant's value into the code that uses it, so ByConstant keeps
        /// no reference to Menu there.
        /// </summary>
        public const string Key = "Menu";

        public static int Count;

        public static void Open() => Count++;
    }
}

namespace SampleHouse.Gameplay
{
    /// <summary>
    /// Gameplay has rank 1 and Shell rank 5, so each class here must give a fault. The test finds
    /// their names by reflection: a new one needs no entry there.
    /// </summary>
    internal sealed class ByBase : Shell.Menu;

    internal static class InBody { public static void Run() => Shell.Menu.Open(); }

    internal static class ByStaticField { public static int Run() => Shell.Menu.Count; }

    internal static class ByTypeArgument { public static object Run() => Array.Empty<Shell.Menu>(); }

    internal static class ByNestedTypeArgument { public static object Run() => new List<List<Shell.Menu>>(); }

    internal static class ByTypeOf { public static object Run() => typeof(Shell.Menu); }

    internal static class ByPattern { public static bool Run(object thing) => thing is Shell.Menu; }

    internal static class ByMethodGroup { public static Action Run() => Shell.Menu.Open; }

    internal static class InInitializer { public static readonly Action Run = () => Shell.Menu.Open(); }

    internal static class InLambda { public static Action Run() => () => Shell.Menu.Open(); }

    /// <summary>
    /// Capturing "more" moves the lambdas into a generated closure class, so Menu is used outside
    /// this type's own methods.
    /// </summary>
    internal static class InLambdaInLambda { public static Func<Func<int>> Run(int more) => () => () => Shell.Menu.Count + more; }

    internal static class InAsyncLambda
    {
        public static Func<Task> Run() => async () =>
        {
            await Task.Yield();
            Shell.Menu.Open();
        };
    }

    internal static class InAsync
    {
        public static async Task Run()
        {
            await Task.Yield();
            Shell.Menu.Open();
        }
    }

    /// <summary>
    /// The compiler moves an iterator's body into a nested class, yet the fault must carry the name
    /// of the outer one.
    /// </summary>
    internal static class InIterator
    {
        public static IEnumerator<int> Run()
        {
            yield return Shell.Menu.Count;
        }
    }

    internal static class InLambdaInIterator
    {
        public static IEnumerator<Action> Run()
        {
            yield return () => Shell.Menu.Open();
        }
    }

    internal static class InLocalIterator
    {
        public static IEnumerator<int> Run()
        {
            return Steps();

            static IEnumerator<int> Steps()
            {
                yield return Shell.Menu.Count;
            }
        }
    }

    internal static class InFinallyOfIterator
    {
        public static IEnumerator<int> Run()
        {
            try
            {
                yield return 0;
            }
            finally
            {
                // The compiler gives the finally block of an iterator a method of its own, apart
                // from the steps.
                Shell.Menu.Open();
            }
        }
    }
}

namespace SampleHouse.Gameplay
{
    using Shell;

    /// <summary>
    /// This namespace block is separate so that its using line is an import of this class alone,
    /// not of those above.
    /// </summary>
    internal static class ByConstant { public static string Run() => Menu.Key; }
}

namespace SampleHouse.Games.Garage
{
    /// <summary>
    /// Allowed, as Games.Garage comes after Shell.
    /// </summary>
    internal class Lift : Shell.Menu;

    /// <summary>
    /// Garage has a place before the other games, so Car may use Lift but not the other way round.
    /// </summary>
    internal sealed class UsesGame : Cars.Car;
}

namespace SampleHouse.Games.Cars
{
    internal class Car : Garage.Lift;
}

namespace SampleHouse.Games.Trains
{
    /// <summary>
    /// Trains and Cars both have the rank of "any game", and equal ranks of different rooms are
    /// forbidden too.
    /// </summary>
    internal sealed class UsesOtherGame : Cars.Car;
}

namespace SampleHouse.Games.Trains.Wagons
{
    /// <summary>
    /// A game's name has two parts, and Games.Trains.Wagons has three, so it lies in no room.
    /// </summary>
    internal sealed class TooDeep;
}

namespace SampleHouse.Attic
{
    /// <summary>
    /// Attic has no place in the order, which is a fault even for a type that uses nothing.
    /// </summary>
    internal sealed class InUnknownRoom;
}
