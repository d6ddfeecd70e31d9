namespace Arena.Bench;
public static class BalanceBench { public static void Run() { } }
