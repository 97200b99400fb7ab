using Playhouse;

var icon = Path.Combine(AppContext.BaseDirectory, "icon.png");
return GameLoop.Run(new WindowOptions { Title = "Playhouse", Icon = icon }, App.Begin);
