using Director;
using Playhouse.Games.Cars;

namespace Playhouse.Tests.Games.Cars;

/// <summary>A car that outlives its scenes, without a window. Its drive is off, so that tests tell what it does.</summary>
internal sealed class KeptCar : Driver, IDisposable
{
    private readonly TestHost _host = new(new HostOptions { Seed = 1, WaitForContent = true });

    public KeptCar(string name = "Taxi")
    {
        Layers.Define();
        foreach (var template in CarTemplates.AsTemplates)
            template.Register();
        CarScenes.Register();
        Content.Load("cars");
        Frame();
        var car = Templates.Find($"Cars/{name}")!.MakeAsleep();
        car.Get<CarWheel>()!.Enabled = false;
        _host.Root.Add(car).MakePermanent();
    }

    public CarView View => CarView.instance!;

    public CarWheel Drive => CarWheel.instance!;

    public Body Body => Drive.rb2d;

    public IEnumerable<string> Errors => _host.Errors;

    public void Dispose() => _host.Dispose();
}
