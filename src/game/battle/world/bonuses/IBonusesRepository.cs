namespace MapRoom.World;

public interface IBonusesRepository<out P, out R> : IBonusesProvidersRepository<P>, IBonusesRegistratorsRepository<R>
    where P : class where R : class;
