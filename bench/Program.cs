using MapRoom.Bench;

// Usage: dotnet run -c Release --project bench -- map [options]; see MapViewerOptions
MapRoom.Engine.Hosts.Memory.FixMmapThreshold(); // as the game does
if (args is ["figures" or "orders" or "turns" or MeasuredOrders.Command or MeasuredEndTurn.Command or MeasuredWindows.Command, ..])
    RulesCompilation.Start().Wait(); // in the game it runs behind the logos and the menus
switch (args)
{
    case ["map", ..]:
        using (var viewer = new MapViewer(MapViewerOptions.Read(args)))
        {
            viewer.Run();
            return viewer.HasFailedCheck ? 1 : 0;
        }
    case ["diplomacy", ..]:
        return DiplomacyMeasurement.Run(firstSeed: Number(1, 1), seeds: Number(2, 12)) ? 0 : 1;
    case ["endure", .. var options]:
        return Endurance.Run(options) ? 0 : 1;
    case ["figures", .. var options]:
        return Figures.Print(FiguresOptions.Read(options)) ? 0 : 1;
    case [MeasuredEndTurn.Command]:
        MeasuredEndTurn.PrintWorst();
        return 0;
    case [MeasuredWindows.Command]:
        MeasuredWindows.PrintOpenings();
        return 0;
    case ["orders"]:
        new OrdersMeasurement().Run();
        return 0;
    case [MeasuredOrders.Command]:
        MeasuredOrders.PrintWorst();
        return 0;
    case ["war", .. var options]:
        return new WarMeasurement(WarOptions.Read(options)).Run() ? 0 : 1;
    case ["missions", .. var options]:
        return MissionsMeasurement.Run(options) ? 0 : 1;
    case [MissionsMeasurement.CountryCommand, .. var options]:
        MissionsMeasurement.PrintCountry(MissionsOptions.Read(options));
        return 0;
    case ["turns", ..]:
        TurnTable.Print(Argument(1, "Europe1939"), Number(2, 10), Number(3, 1), Number(4, 40));
        return 0;
    default:
        Console.WriteLine($"""
            diplomacy
                    tells what a great power gets by diplomacy: truces, alliances and gifts: diplomacy [FIRST SEED [SEEDS]]
            endure  plays long wars, restarts, damaged battles or random input and lists what fails:
                    {Endurance.Usage}
            figures measures everything that the game promises about its speed, each beside its limit:
                    {FiguresOptions.Usage}
            map     shows a battle's map, takes pictures of it and measures it, such as
                    map --scenario Europe1941 --country 10 --level 4 --shot map.png
            missions tells how often each mission is won without orders, by buying alone, and by the computer in the player's place:
                    {MissionsOptions.Usage}
            orders  measures the orders of all countries
            turns   plays a war of computer players and tells of each turn: turns [SCENARIO [COUNTRY [SEED [TURNS]]]]
            war     plays wars of computer players and tells how they went, each figure beside what is wanted:
                    {WarOptions.Usage}
            """);
        return 1;
}

string Argument(int index, string usual) => args.Length > index ? args[index] : usual;

int Number(int index, int usual) => args.Length > index ? int.Parse(args[index], CultureInfo.InvariantCulture) : usual;
